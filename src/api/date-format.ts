/** The format of dates in requests: local time with its offset from UTC. */
export const DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ssZ';
