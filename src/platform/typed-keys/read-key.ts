type Press = Pick<KeyboardEvent, 'key' | 'code' | 'ctrlKey' | 'metaKey' | 'altKey' | 'repeat'>;

/**
 * Returns the name of the pressed key, such as "7" or "Backspace". Returns undefined for shortcuts, such as Ctrl+1, and
 * for repetitions while a key is held.
 */
export const readKey = ({ key, code, ctrlKey, metaKey, altKey, repeat }: Press) => {
  if (ctrlKey || metaKey || altKey || repeat) return undefined;
  // Kazakh and French keyboards, for example, type letters or signs with the digit keys. Use the place of the key then.
  const [, digit] = /^(?:Digit|Numpad)(\d)$/.exec(code) ?? [];
  return /^\d$/.test(key) ? key : (digit ?? key);
};
