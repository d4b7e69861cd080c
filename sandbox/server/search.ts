/** A test for names that hold what the user typed. Nothing typed finds nothing. */
export function containsText(typed = ''): (name: string) => boolean {
  const wanted = typed.trim().toLowerCase();
  return (name) => wanted !== '' && name.toLowerCase().includes(wanted);
}
