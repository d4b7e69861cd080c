/** Does nothing in browsers, whose JavaScript follows the time zone of the device. */
export const onTimeZoneChange = (_listener: (hasChanged: () => boolean) => void) => () => {};
