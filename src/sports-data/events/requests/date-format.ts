/** How requests write the ends of a period: local time to the second, with its offset. */
export const DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ssZ';
