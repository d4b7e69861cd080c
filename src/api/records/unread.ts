/** The paths of all invalid fields that were found in the current response, such as "competitors.name". */
export const unreadPaths: string[] = [];

/**
 * Adds an invalid field to `unreadPaths`, the list of all invalid fields. `before` is the length of this list before
 * the field was checked. Later entries are parts of the field, so "name" becomes "competitors.name", for example.
 */
export const addUnreadPath = (name: string, before: number) => {
  if (unreadPaths.length === before) unreadPaths.push(name);
  else if (name)
    for (let index = before; index < unreadPaths.length; index++)
      unreadPaths[index] = unreadPaths[index] ? `${name}.${unreadPaths[index]}` : name;
};
