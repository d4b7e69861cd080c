import { watchOtherTabs } from '@/platform/encrypted-store';

/** Loads settings again when the user changes them in another tab. */
export const followOtherTabs = (storedNames: readonly string[], init: () => void) =>
  watchOtherTabs(({ key }) => {
    if (storedNames.some((name) => key?.startsWith(name))) init();
  });
