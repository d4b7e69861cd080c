/** Does nothing in browsers, which have no native splash screen. */
export const hideSplashScreen = () => {};
