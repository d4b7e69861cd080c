/**
 * In milliseconds, one after the other, from when a list was read. The server's list may be behind: what the user has just
 * done would be missing for as long as he looks.
 */
export const LATER_LOOKS = [3000, 7000];
