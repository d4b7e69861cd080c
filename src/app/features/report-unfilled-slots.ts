import { getUnfilledSlots } from '@/core/slots';

interface Files {
  (path: string): unknown;
  keys(): string[];
}
/** Metro's own `require`, which lists files at build time. */
type FileFinder = { context(folder: string, recursive: boolean, name: RegExp): Files };

/**
 * Warns developers at the app's start if a slot is empty. A slot is a variable through which shared code receives a
 * component or function of a feature. Loads all files that declare slots, to find all of them.
 */
export const reportUnfilledSlots = () => {
  const files = (require as unknown as FileFinder).context('../..', true, /-slot\.tsx?$/);
  files.keys().forEach((path) => {
    files(path);
  });
  const names = getUnfilledSlots();
  // biome-ignore lint/suspicious/noConsole: warns the developer who has just added a slot
  if (names.length > 0) console.warn(`No feature fills these slots: ${names.join(', ')}.`);
};
