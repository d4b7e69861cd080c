/** Returns a sorted copy. Uses the alphabet of the device's language. */
export const sortAlphabeticallyByField = <Name extends string, Item extends Record<Name, string>>(
  items: readonly Item[],
  field: Name,
) => {
  // Create one collator for the whole sort, because on phones `localeCompare` creates one for each comparison.
  const { compare } = new Intl.Collator();
  return [...items].sort((first, second) => compare(first[field], second[field]));
};
