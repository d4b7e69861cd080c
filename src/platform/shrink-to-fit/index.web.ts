/** The width of a bold digit divided by the font size. No character in a balance or a match time is wider. */
const WIDEST_CHARACTER = 0.7;

/** Returns styles that shrink a line to the width of its frame. Browsers would cut off the end. */
export const shrinkToFit = (line: string, fontSize: number) => ({
  frame: { containerType: 'inline-size' } as object,
  text: {
    fontSize: `min(${fontSize}px, calc(100cqi / ${line.length * WIDEST_CHARACTER}))`,
  } as object,
});
