import { Platform } from 'react-native';

/** In a browser, both `isIOS` and `isAndroid` are false. */
export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
