/**
 * Does nothing on phones, because Android and iOS report Enter on an external keyboard in the same way as a double tap
 * with a screen reader, which must work.
 */
export const ignorePressKeys = (_shield: unknown) => () => {};
