export { Text, TextInput } from 'react-native';

// Phones limit how much the system's text size may enlarge text. Browsers enlarge the whole page instead, so no limit
// is needed.
export const textLimit: { maxFontSizeMultiplier?: number } = {};
export const narrowTextLimit = textLimit;
export const noCorrections = { autoCorrect: false };
export const limitLines = <Style>(style: Style, _greatestScale?: number) => style;
export const useTextScale = () => 1;
