export { Text, TextInput } from 'react-native';

// Browsers enlarge the whole page, so text needs no limit.
export const textLimit = {};
export const narrowTextLimit = {};
export const limitLines = <Style>(style: Style) => style;
export const useTextScale = () => 1;
