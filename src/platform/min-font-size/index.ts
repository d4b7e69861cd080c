/** Returns the smallest font size that the browser's settings allow. Phones have no such setting. */
export const getMinFontSize = () => 0;
