/** @kept For clients with a compact switch. The width of its track. */
export const BUTTON_WIDTH = 28;
/** @kept For clients with a compact switch. The height of its track. */
export const BUTTON_HEIGHT = 16;
/** @kept For clients with a compact switch. The diameter of its knob. */
export const CIRCLE_SIZE = 10;
