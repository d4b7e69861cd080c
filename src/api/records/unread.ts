/** Lists the invalid fields of a server response while the app checks it, such as "competitors.name". */
export const unreadPaths: string[] = [];

/**
 * Adds the field `name` to `unreadPaths`, the list of invalid fields. Entries from the position `before` are invalid
 * parts of this field, and get its name in front: "id" inside "competitors" becomes "competitors.id".
 */
export const addUnreadPath = (name: string, before: number) => {
  if (unreadPaths.length === before) unreadPaths.push(name);
  else if (name)
    for (let index = before; index < unreadPaths.length; index++)
      unreadPaths[index] = unreadPaths[index] ? `${name}.${unreadPaths[index]}` : name;
};
