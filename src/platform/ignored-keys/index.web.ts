const ignore = (event: KeyboardEvent) => {
  if (event.key === 'Enter' || event.key === ' ') event.preventDefault();
};

/**
 * Prevents Enter and the space bar from pressing the buttons beside `shield`, until the returned function is called.
 * Screen readers can still press these buttons, because they send no keys.
 */
export const ignorePressKeys = (shield: unknown) => {
  const area = shield instanceof HTMLElement ? shield.parentElement : null;
  const listening = new AbortController();
  // Browsers press a button when Enter goes down, but only when the space bar is released.
  for (const type of ['keydown', 'keyup'] as const) {
    area?.addEventListener(type, ignore, { signal: listening.signal });
  }
  return () => listening.abort();
};
