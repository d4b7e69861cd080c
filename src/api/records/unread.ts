/** The fields that couldn't be read so far, as paths such as "competitors.name". */
export const unreadPaths: string[] = [];

/**
 * Reports a field that couldn't be read. `before` is the length of `unreadPaths` before the field was checked. Paths that
 * were added since lie inside this field, so its name is put in front of them. If there are none, the field itself is
 * unreadable.
 */
export const addUnreadPath = (name: string, before: number) => {
  if (unreadPaths.length === before) unreadPaths.push(name);
  else if (name)
    for (let index = before; index < unreadPaths.length; index++)
      unreadPaths[index] = unreadPaths[index] ? `${name}.${unreadPaths[index]}` : name;
};
