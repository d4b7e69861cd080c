/** In milliseconds, between the halves of a double tap. The longest that computers and slow fingers take. */
export const DOUBLE_TAP = 500;
