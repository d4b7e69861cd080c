/** @kept A switch that is smaller than `Toggle`, and its knob. */
export const BUTTON_WIDTH = 28;
/** @kept */
export const BUTTON_HEIGHT = 16;
/** @kept */
export const CIRCLE_SIZE = 10;
