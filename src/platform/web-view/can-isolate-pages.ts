/** False because only browsers show web pages in an iframe. */
export const canIsolatePages = false;
