import Constants from 'expo-constants';

export const appVersion = Constants.expoConfig?.version ?? '';

/** A browser knows no name of its device. */
export const deviceName = navigator.userAgent;
