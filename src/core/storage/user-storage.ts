/** What the settings of a user are kept in. */
interface Storage {
  getString(key: string): string | undefined;
  setString(key: string, value: string): void;
  getBool(key: string): boolean | undefined;
  setBool(key: string, value: boolean): void;
}

const USER = 'userId';
const EARLIER_USER = 'earlierUserId';
const GUEST = 'guest';

/**
 * Keeps what belongs to a user apart from the others' on the same device. Earlier versions kept one value for all:
 * whoever is signed in when the first newer one starts goes on with those, and nobody else finds them.
 */
export const openUserStorage = (storage: Storage) => {
  if (!storage.getString('refreshToken')) storage.setString(USER, GUEST);
  let user = storage.getString(USER);
  const nameOf = (key: string) => (user && user !== storage.getString(EARLIER_USER) ? `${key}.${user}` : key);

  return {
    getString: (key: string) => storage.getString(nameOf(key)),
    setString: (key: string, value: string) => storage.setString(nameOf(key), value),
    getBool: (key: string) => storage.getBool(nameOf(key)),
    setBool: (key: string, value: boolean) => storage.setBool(nameOf(key), value),

    /** Whoever reads from here must read anew. */
    setUser: (id: string) => {
      if (!storage.getString(USER)) storage.setString(EARLIER_USER, id);
      if (storage.getString(USER) !== id) storage.setString(USER, id);
      user = id;
    },
    /** What was read stays in sight, but nothing that is changed now is the last user's. */
    leave: () => {
      storage.setString(USER, GUEST);
      user = GUEST;
    },
    /** Somebody has left or come in another tab. */
    isOthers: () => storage.getString(USER) !== user,
    /** Another tab has told the store who uses it now. */
    followOtherTab: () => {
      user = storage.getString(USER);
    },
  };
};
