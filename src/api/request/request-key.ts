/**
 * Returns the address of a read request without the times in it. The app uses it as a key to remember which requests
 * failed or were slow. With the times, each request for the matches of the next four hours would have another key.
 */
export const getRequestKey = (url = '') => url.replace(/\d{4}-\d\d-\d\dT[^&]*/g, '');
