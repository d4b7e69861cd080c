/** Sends nothing from browsers. During development, the console shows what a phone would send. */
export const AppMetrica = {
  init: async (_apiKey: string) => {},

  reportEvent: async (name: string, params: object | null) => {
    if (__DEV__) console.debug(name, params);
  },
};
