export { Text, TextInput } from 'react-native';

// Phones limit how much the system's text size may enlarge text. Browsers enlarge the whole page instead, so no limit
// is needed.
export const textLimit: { maxFontSizeMultiplier?: number } = {};
export const narrowTextLimit = textLimit;
export const noCorrections = { autoCorrect: false };
export const limitLines = <Style>(style: Style, _greatestScale?: number) => style;
export const useTextScale = () => 1;

const ENTER = 13;

// Android's keyboards treat a word as unfinished until the user types a space. Text fields ignore Enter in an unfinished
// word, because it may only confirm a Chinese or Japanese word. But such an Enter has another `keyCode`, so mark all
// others as finished. Otherwise, the keys "Search" and "Done" would do nothing.
if (navigator.userAgent.includes('Android')) {
  const finishWord = (event: KeyboardEvent) => {
    if (event.keyCode === ENTER) Object.defineProperty(event, 'isComposing', { value: false });
  };
  window.addEventListener('keydown', finishWord, true);
}
