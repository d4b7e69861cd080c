/** A digit of a bold font, as a share of its size. Nothing else in an amount is wider. */
const WIDEST_CHARACTER = 0.7;

/** A browser would cut the line off. */
export const shrinkToFit = (line: string, fontSize: number) => ({
  frame: { containerType: 'inline-size' } as object,
  text: {
    fontSize: `min(${fontSize}px, calc(100cqi / ${line.length * WIDEST_CHARACTER}))`,
  } as object,
});
