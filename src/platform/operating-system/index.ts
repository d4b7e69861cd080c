import { Platform } from 'react-native';

/** A browser is neither. */
export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
