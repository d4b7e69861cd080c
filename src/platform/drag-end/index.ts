/** At the end of a drag: nothing is pressed by it. Phones see to that themselves. */
export const dropClickOfDrag = () => {};
