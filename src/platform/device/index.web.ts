import Constants from 'expo-constants';

export const appVersion = Constants.expoConfig?.version ?? '';

/** Browsers don't reveal the name of the device, so use the browser's own description. */
export const deviceName = navigator.userAgent;
