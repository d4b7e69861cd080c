/** Paths of the fields that couldn't be read so far, starting at the record that is being checked. */
export const unread: string[] = [];

/**
 * Reports a field that couldn't be read. `before` is the length of `unread` before the field was checked. Paths that
 * were added since lie inside this field, so its name is put in front of them. If there are none, the field itself is
 * unreadable.
 */
export const noteUnread = (name: string, before: number) => {
  if (unread.length === before) unread.push(name);
  else if (name)
    for (let place = before; place < unread.length; place++)
      unread[place] = unread[place] ? `${name}.${unread[place]}` : name;
};
