import type { Browser } from './browser';
import { openPage } from './page';

/** Selects odds buttons. Only they have a pressed state. */
export const ODD = '[role="button"][aria-pressed]';

const press = (name: string) => {
  const tabs = [...document.querySelectorAll<HTMLElement>('[role="tab"]')];
  const tab = tabs.find(({ textContent }) => textContent === name);
  tab?.click();
  return tab !== undefined;
};

const hasEvents = () => {
  const events = [...document.querySelectorAll('[role="link"]')];
  return events.some((event) => event.checkVisibility({ visibilityProperty: true }));
};

/** Opens the app and its Sport tab, which lists all live football matches. */
export const openLiveList = async (browser: Browser, address: string, prepare = () => {}) => {
  const page = await openPage(browser);
  await page.open(address, prepare);
  await page.waitFor(press, 'Sport');
  await page.waitFor(hasEvents);
  return page;
};
