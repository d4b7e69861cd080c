import { isAndroid } from '@/platform/operating-system';
import { type ColorTokenSet, colors, fonts, makeStyleSheetFromTheme } from '@/ui/theme';
import { addOpacityColor } from '@/ui/theme/add-opacity-color';

/** The text style of all fields. It hides the browser's focus ring, because most fields change their border instead. */
export const typedText = ({ Content }: ColorTokenSet) =>
  ({
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: fonts.size.m,
    lineHeight: 18,
    fontWeight: fonts.weight.normal,
    color: Content.Primary,
  }) as const;

/**
 * Returns the properties that give a field's caret and selected text a colour. Android fills the selected area with
 * exactly this colour, so it must be translucent there. iPhones make it translucent themselves.
 */
export const getSelectionColors = (color: string) =>
  isAndroid
    ? { selectionColor: addOpacityColor(color, 25), cursorColor: color, selectionHandleColor: color }
    : { selectionColor: color };

export const getStyleInput = makeStyleSheetFromTheme((tokens) => {
  const { Surface, Content, Divider } = tokens;
  return {
    area: { width: '100%', cursor: 'auto' },
    frame: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      width: '100%',
      borderWidth: 1,
      borderColor: Divider.Primary,
      backgroundColor: Surface.ShadowSecondary,
    },
    frameL: { height: 58, borderRadius: 16, paddingHorizontal: 19 },
    frameS: { height: 40, borderRadius: 12, paddingHorizontal: 11 },
    focused: { borderWidth: 2, borderColor: Divider.Accent, backgroundColor: Surface.BgSecondary },
    // Reduce the padding by the width that the border gains, so that the content doesn't move.
    focusedL: { paddingHorizontal: 18 },
    focusedS: { paddingHorizontal: 10 },
    error: { borderColor: colors.red[50] },
    label: {
      position: 'absolute',
      top: 7,
      left: 18,
      right: 18,
      fontSize: fonts.size.s,
      lineHeight: 16,
      fontWeight: fonts.weight.regular,
      color: Content.Secondary,
    },
    text: { ...typedText(tokens), width: '100%', height: 40 },
  };
});
