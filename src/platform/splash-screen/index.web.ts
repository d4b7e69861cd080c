/** A browser shows the page's own background until the first drawing. */
export const hideSplashScreen = () => {};
