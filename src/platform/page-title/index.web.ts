const appName = document.title;

export const showWindowTitle = (title: string) => {
  document.title = title && title !== appName ? `${title} – ${appName}` : appName;
};

/** Returns whether the page below the title, or a dialog above the page, has already taken the focus. */
const isFocusTaken = (title: HTMLElement) => {
  const { activeElement, body } = document;
  if (!activeElement || activeElement === body) return false;
  return (title.compareDocumentPosition(activeElement) & Node.DOCUMENT_POSITION_FOLLOWING) !== 0;
};

export const focusPageTitle = (title: unknown) => {
  if (!(title instanceof HTMLElement) || isFocusTaken(title)) return;
  title.tabIndex = -1;
  // Hide the frame that browsers draw around a focused element. The title only gets the focus so that screen readers
  // read it.
  title.style.outline = 'none';
  title.style.boxShadow = 'none';
  title.focus({ preventScroll: true });
};
