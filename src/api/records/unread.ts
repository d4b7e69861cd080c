/** Lists the invalid fields of a server response while the app checks it, such as "competitors.name". */
export const unreadPaths: string[] = [];

/**
 * Adds the invalid field `name` to `unreadPaths`. If invalid parts of this field were already added (from index
 * `before`), puts `name` in front of them instead: "id" becomes "competitors.id".
 */
export const addUnreadPath = (name: string, before: number) => {
  if (unreadPaths.length === before) unreadPaths.push(name);
  else if (name)
    for (let index = before; index < unreadPaths.length; index++)
      unreadPaths[index] = unreadPaths[index] ? `${name}.${unreadPaths[index]}` : name;
};
