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
 * Stores the settings of each user of this device separately, by adding the user's id to the key. Earlier versions of
 * the app stored one value for all users. The first user who signs in after the update takes over these values.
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

    /**
     * Returns the id of the signed-in user, even before the user's profile has loaded. Returns undefined for guests, and
     * for a new user until the first profile has loaded.
     */
    getUser: () => (user === GUEST ? undefined : user),
    /** Switches to another user's settings. Callers must then read their settings again. */
    setUser: (id: string) => {
      if (!storage.getString(USER)) storage.setString(EARLIER_USER, id);
      if (storage.getString(USER) !== id) storage.setString(USER, id);
      user = id;
    },
    /** Call this when the user logs out. From then on, this object reads and stores the settings of guests. */
    logOut: () => {
      storage.setString(USER, GUEST);
      user = GUEST;
    },
    /** Returns whether the current user has changed in another browser tab. */
    hasUserChanged: () => storage.getString(USER) !== user,
    /**
     * Called after a log-in or log-out in another browser tab. From then on, this object reads and stores the settings
     * of the user who is signed in there.
     */
    followOtherTab: () => {
      user = storage.getString(USER);
    },
  };
};
