/** A new list in the order of the texts, as the device's language has it. */
export const sortAlphabeticallyByField = <Name extends string, Item extends Record<Name, string>>(
  items: readonly Item[],
  field: Name,
) => [...items].sort((first, second) => first[field].localeCompare(second[field]));
