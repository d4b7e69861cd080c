import { watchOtherTabs } from '@/platform/encrypted-store';

/** Reads again what the user has chosen when he chooses otherwise in another tab: this one's next bet goes by it, too. */
export const followOtherTabs = (storedNames: readonly string[], init: () => void) =>
  watchOtherTabs(({ key }) => {
    if (storedNames.some((name) => key?.startsWith(name))) init();
  });
