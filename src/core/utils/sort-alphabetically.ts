/** Returns a sorted copy. Uses the alphabet of the device's language. */
export const sortAlphabeticallyByField = <Name extends string, Item extends Record<Name, string>>(
  items: readonly Item[],
  field: Name,
) => [...items].sort((first, second) => first[field].localeCompare(second[field]));
