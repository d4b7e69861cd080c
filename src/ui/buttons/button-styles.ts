import { StyleSheet } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { colors, fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

export const EButtonType = namesOf('PRIMARY', 'SECONDARY', 'DESTRUCTIVE');
export type EButtonType = keyof typeof EButtonType;

export const EButtonSize = namesOf('L', 'M', 'S');
export type EButtonSize = keyof typeof EButtonSize;

// The height is a minimum, so that a button grows if its label needs two lines.
const sizeOf = (minHeight: number, paddingHorizontal: number, borderRadius: number) => ({
  minHeight,
  paddingHorizontal,
  paddingVertical: 4,
  borderRadius,
});

export const buttonSizes = StyleSheet.create({
  L: sizeOf(48, 20, 16),
  M: sizeOf(40, 16, 12),
  S: sizeOf(36, 16, 10),
});

export const iconSpace: Record<EButtonSize, number> = { L: 8, M: 8, S: 4 };

export const getStyleButton = makeStyleSheetFromTheme(({ Surface }) => ({
  container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: fonts.size.m,
    lineHeight: 20,
    fontWeight: fonts.weight.semiBold,
  },
  unseen: { opacity: 0 },
  PRIMARY: { backgroundColor: Surface.AccentPrimary },
  PRIMARYPressed: { backgroundColor: Surface.AccentPrimaryPressed },
  SECONDARY: { backgroundColor: Surface.ShadowPrimary },
  SECONDARYPressed: { backgroundColor: Surface.ShadowPrimaryPressed },
  DESTRUCTIVE: { backgroundColor: Surface.ShadowPrimary },
  DESTRUCTIVEPressed: { backgroundColor: Surface.ShadowPrimaryPressed },
  disabled: { backgroundColor: Surface.ShadowSecondary },
  loading: { backgroundColor: Surface.AccentPrimaryPressed },
}));

/** Returns the colour of a button's label and icons. */
export const useContentColor = (type: EButtonType, disabled: boolean) => {
  const { Content } = useTokenSubTheme();
  if (disabled) return Content.Light;
  return { PRIMARY: Content.Inverse, SECONDARY: Content.Primary, DESTRUCTIVE: colors.red[50] }[type];
};
