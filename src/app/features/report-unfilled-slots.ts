import { getUnfilledSlots } from '@/core/slots';

interface Files {
  (path: string): unknown;
  keys(): string[];
}
/** Metro's own `require`, which lists files at build time. */
type FileFinder = { context(folder: string, recursive: boolean, name: RegExp): Files };

/**
 * Warns developers at start-up about slots that no feature fills. A slot is a value that shared code needs from a
 * feature. Loads every file that declares a slot, to find all of them.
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
