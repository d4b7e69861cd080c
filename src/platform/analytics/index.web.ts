/** A browser build sends nothing; a developer sees what a phone would have sent. */
export const AppMetrica = {
  init: async (_apiKey: string) => {},

  reportEvent: async (name: string, params: object | null) => {
    if (__DEV__) console.debug(name, params);
  },
};
