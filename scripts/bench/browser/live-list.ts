import type { Browser } from './browser';
import { openPage } from './page';

/** An odd's button, as screen readers tell it from others. */
export const ODD = '[role="button"][aria-pressed]';

const press = (name: string) => {
  const tabs = [...document.querySelectorAll<HTMLElement>('[role="tab"]')];
  const tab = tabs.find(({ textContent }) => textContent === name);
  tab?.click();
  return tab !== undefined;
};

/** The list itself, once its first events are drawn. */
const hasEvents = () => {
  const events = [...document.querySelectorAll('[role="link"]')];
  return events.some((event) => event.checkVisibility({ visibilityProperty: true }));
};

/** Opens the app on the sport tab, whose list holds all live football. */
export const openLiveList = async (browser: Browser, address: string, prepare = () => {}) => {
  const page = await openPage(browser);
  await page.open(address, prepare);
  await page.waitFor(press, 'Sport');
  await page.waitFor(hasEvents);
  return page;
};
