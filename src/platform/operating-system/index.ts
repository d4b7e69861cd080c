import { Platform } from 'react-native';

/** Both are false in a browser. */
export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
