/** Does nothing in browsers, whose JavaScript follows the time zone of the device. */
export const restartInNewTimeZone = (_prepare: () => Promise<unknown>) => () => {};
