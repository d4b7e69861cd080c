import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Returns whether the text was copied. */
export const writeClipboard = (text: string) => setStringAsync(text).catch(() => false);

/** Returns an empty text if the clipboard has none, or if the user doesn't allow the app to read it. */
export const readClipboard = () => getStringAsync().catch(() => '');
