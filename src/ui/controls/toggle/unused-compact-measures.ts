/**
 * @kept Not used by this app, but by other apps that share this code and have a compact switch. The width of its track.
 */
export const BUTTON_WIDTH = 28;
/**
 * @kept Not used by this app, but by other apps that share this code and have a compact switch. The height of its
 * track.
 */
export const BUTTON_HEIGHT = 16;
/**
 * @kept Not used by this app, but by other apps that share this code and have a compact switch. The diameter of its
 * knob.
 */
export const CIRCLE_SIZE = 10;
