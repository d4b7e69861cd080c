import { fonts, GlobalColors, makeStyleSheetFromTheme } from '@/ui/theme';

export const RADIUS = 8;

const { Green, Red } = GlobalColors;

/** What a changed odd flashes in. */
export const MARKET_ANIMATION_COLOR_MAP = {
  bg: { Increase: Green[15], Decrease: Red[15] },
  value: { Increase: Green[50], Decrease: Red[50] },
};

/** Only browsers know it. Without it they break "+4-6" after the hyphen, and leave an initial alone on its line. */
const EVEN_LINES: object = { textWrap: 'balance' };

/**
 * Only browsers know it. Without it they break no word, and a long name pushes its odd out of the button. The odd may
 * still take most of the button's padding: a word is better left whole.
 */
export const leaveRoomFor = (oddLength: number): object => ({
  maxInlineSize: `calc(100% - ${8 * oddLength - 2}px)`,
});

/** The ground of each state, at rest and under the finger, and its odd. */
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
  // The button stays as high with two lines.
  titleInRow: { lineHeight: 14, marginVertical: -4, ...EVEN_LINES },
  disabledTitle: { color: Content.Light },
  odd: {
    // The title gives way, also in browsers.
    flexShrink: 0,
    fontSize: fonts.size.m,
    fontWeight: fonts.weight.bold,
    lineHeight: 20,
    // Digits of one width: a changed odd doesn't push the title.
    fontVariant: ['tabular-nums'],
  },
}));
