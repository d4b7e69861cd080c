/** A browser has no such bar, but the page shows through where the app doesn't reach. */
export const paintNavigationBar = (color: string, _buttons: 'light' | 'dark') => {
  document.body.style.backgroundColor = color;
};

export const setNavigationBarHidden = (_hidden: boolean) => {};
