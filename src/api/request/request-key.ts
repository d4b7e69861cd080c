/**
 * Identifies a read request by its address without times. A poll for the next four hours sends another start time each
 * minute, but counts as the same request.
 */
export const getRequestKey = (url = '') => url.replace(/\d{4}-\d\d-\d\dT[^&]*/g, '');
