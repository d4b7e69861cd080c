import { fonts, makeStyleSheetFromTheme } from '@/ui/theme';

export const RADIUS = 8;
export const RIPPLE_DURATION_MS = 600;

/**
 * Makes the lines of a title equally long in browsers. Otherwise, they may break "4-6" after the hyphen and leave the
 * "6" alone on the last line. Phones ignore this style.
 */
const EVEN_LINES: object = { textWrap: 'balance' };

/**
 * Limits the width of an outcome's name in browsers. Otherwise, a long name would push the odd out of the button.
 * Phones ignore this style.
 */
export const limitTitleWidth = (oddLength: number): object => ({
  maxInlineSize: `calc(100% - ${8 * oddLength - 2}px)`,
});

/**
 * The styles of a button that shows the odds of an outcome. Each state of the button, such as `ACTIVE` for an outcome
 * in the bet slip, has a background, a pressed background and a text colour.
 */
export const getStyleMarket = makeStyleSheetFromTheme(({ Surface, Content }) => ({
  ENABLED: { backgroundColor: Surface.ShadowPrimary },
  ENABLEDPressed: { backgroundColor: Surface.ShadowPrimaryPressed },
  ENABLEDOdd: { color: Content.Primary },
  ACTIVE: { backgroundColor: Surface.AccentPrimary },
  ACTIVEPressed: { backgroundColor: Surface.AccentPrimaryPressed },
  ACTIVEOdd: { color: Content.Inverse },
  DISABLED: { backgroundColor: Surface.ShadowSecondary },
  DISABLEDPressed: { backgroundColor: Surface.ShadowSecondary },
  DISABLEDOdd: { color: Content.Light },
  UPDATE: { backgroundColor: Surface.ShadowPrimary },
  UPDATEPressed: { backgroundColor: Surface.ShadowPrimary },
  UPDATEOdd: { color: Content.Secondary },
  filledOdd: { color: Content.Inverse },
  ripple: { backgroundColor: Surface.AccentPrimary },
  title: {
    flexShrink: 1,
    fontSize: fonts.size.s,
    fontWeight: fonts.weight.normal,
    lineHeight: 16,
    color: Content.Secondary,
  },
  // The negative margin makes room for a second line of text without making the button higher.
  titleInRow: { lineHeight: 14, marginVertical: -4, ...EVEN_LINES },
  disabledTitle: { color: Content.Light },
  odd: {
    // If the button is too narrow, shorten the name of the outcome, never the odd.
    flexShrink: 0,
    fontSize: fonts.size.m,
    fontWeight: fonts.weight.bold,
    lineHeight: 20,
    // Use digits of equal width. Otherwise, the outcome's name beside the odd would move whenever the odd changes.
    fontVariant: ['tabular-nums'],
  },
}));
