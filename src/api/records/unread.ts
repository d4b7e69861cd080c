/** The fields that couldn't be read so far, each by its path from the record that is being read. */
export const unread: string[] = [];

/** Puts the name of a field before the paths that were found in it, or in their place if there are none. */
export const noteUnread = (name: string, before: number) => {
  if (unread.length === before) unread.push(name);
  else if (name)
    for (let place = before; place < unread.length; place++)
      unread[place] = unread[place] ? `${name}.${unread[place]}` : name;
};
