/**
 * Paints the page's background and the browser's address bar in `color`. If `buttons` is "light", the app has a dark
 * theme, so the browser also draws dark scroll bars.
 */
export const paintNavigationBar = (color: string, buttons: 'light' | 'dark') => {
  document.body.style.backgroundColor = color;
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', color);
  document.documentElement.style.colorScheme = buttons === 'light' ? 'dark' : 'light';
};

export const setNavigationBarHidden = (_hidden: boolean) => {};
