/** Returns a function that checks whether a name contains the typed text. An empty text matches nothing. */
export function containsText(typed = ''): (name: string) => boolean {
  const wanted = typed.trim().toLowerCase();
  return (name) => wanted !== '' && name.toLowerCase().includes(wanted);
}
