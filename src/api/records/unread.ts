/** Lists the invalid fields of a server response while the app checks it, such as "competitors.name". */
export const unreadPaths: string[] = [];

/**
 * Adds the invalid field `name` to `unreadPaths`. `before` is the length of this list before the field was checked. If
 * invalid nested fields were added since then, puts `name` in front of them instead: "id" becomes "competitors.id".
 */
export const addUnreadPath = (name: string, before: number) => {
  if (unreadPaths.length === before) unreadPaths.push(name);
  else if (name)
    for (let index = before; index < unreadPaths.length; index++)
      unreadPaths[index] = unreadPaths[index] ? `${name}.${unreadPaths[index]}` : name;
};
