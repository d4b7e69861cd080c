/**
 * Applies the colours to the page's background and to elements that the browser draws itself, such as the address bar,
 * scroll bars and focus rings.
 */
export const paintNavigationBar = (color: string, buttons: 'light' | 'dark') => {
  document.body.style.backgroundColor = color;
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', color);
  document.documentElement.style.colorScheme = buttons === 'light' ? 'dark' : 'light';
};

export const setNavigationBarHidden = (_hidden: boolean) => {};
