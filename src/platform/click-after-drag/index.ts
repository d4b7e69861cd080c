/** Does nothing on phones, where dragging never presses a control. */
export const ignoreClickAfterDrag = () => {};
