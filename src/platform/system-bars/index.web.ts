/**
 * A browser has no such bar, but the page shows through where the app doesn't reach, and what the browser
 * draws itself (scroll bars, focus rings) has to stand out there.
 */
export const paintNavigationBar = (color: string, buttons: 'light' | 'dark') => {
  document.body.style.backgroundColor = color;
  document.documentElement.style.colorScheme = buttons === 'light' ? 'dark' : 'light';
};

export const setNavigationBarHidden = (_hidden: boolean) => {};
