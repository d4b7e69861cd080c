/** The paths of all invalid fields that were found in the current response, such as "competitors.name". */
export const unreadPaths: string[] = [];

/**
 * Adds an invalid field to `unreadPaths`. `before` is the length of `unreadPaths` before the field was checked. If the
 * check has added paths, they belong to parts of this field, so "name" becomes "competitors.name", for example.
 */
export const addUnreadPath = (name: string, before: number) => {
  if (unreadPaths.length === before) unreadPaths.push(name);
  else if (name)
    for (let index = before; index < unreadPaths.length; index++)
      unreadPaths[index] = unreadPaths[index] ? `${name}.${unreadPaths[index]}` : name;
};
