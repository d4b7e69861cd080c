/** Paths of the fields that couldn't be read so far, starting at the record that is being checked. */
export const unread: string[] = [];

/**
 * Adds a field's name in front of all paths that were found inside it. If there are none, the field itself is
 * unreadable.
 */
export const noteUnread = (name: string, before: number) => {
  if (unread.length === before) unread.push(name);
  else if (name)
    for (let place = before; place < unread.length; place++)
      unread[place] = unread[place] ? `${name}.${unread[place]}` : name;
};
