/**
 * Returns the address of a read request without the times in it. For example, a request for the matches of the next
 * four hours contains another start time each minute, but counts as the same request.
 */
export const getRequestKey = (url = '') => url.replace(/\d{4}-\d\d-\d\dT[^&]*/g, '');
