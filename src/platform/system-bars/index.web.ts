/**
 * A browser has no such bar, but the page shows through where the app doesn't reach, and what the browser
 * draws itself (address bar, scroll bars, focus rings) has to go with it.
 */
export const paintNavigationBar = (color: string, buttons: 'light' | 'dark') => {
  document.body.style.backgroundColor = color;
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', color);
  document.documentElement.style.colorScheme = buttons === 'light' ? 'dark' : 'light';
};

export const setNavigationBarHidden = (_hidden: boolean) => {};
