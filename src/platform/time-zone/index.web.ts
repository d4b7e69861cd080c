/** A browser's engine moves to the other time zone by itself. */
export const onTimeZoneChange = (_listener: () => void) => () => {};
