import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Tells whether the text is there now. */
export const writeClipboard = (text: string) => setStringAsync(text).catch(() => false);

/** Empty when there is no text, or the user doesn't let the app read it. */
export const readClipboard = () => getStringAsync().catch(() => '');
