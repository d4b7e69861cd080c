import { getUnfilledPlaces } from '@/core/slots';

interface Files {
  (path: string): unknown;
  keys(): string[];
}
/** The bundler's own, which finds files while it builds. */
type FileFinder = { context(folder: string, recursive: boolean, name: RegExp): Files };

/** Tells a developer at the start which places stay empty. Their files are loaded for it, whoever reads them later. */
export const reportUnfilledPlaces = () => {
  const files = (require as unknown as FileFinder).context('../..', true, /-place\.tsx?$/);
  files.keys().forEach((path) => {
    files(path);
  });
  const names = getUnfilledPlaces();
  // biome-ignore lint/suspicious/noConsole: read by whoever has just added one
  if (names.length > 0) console.warn(`No feature fills these places: ${names.join(', ')}.`);
};
