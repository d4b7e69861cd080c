import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, fonts, makeSubThemeTable } from '@/ui/theme';

const { size, weight } = fonts;

export const typography = {
  weightType: StyleSheet.create({
    regular: { fontWeight: weight.regular },
    normal: { fontWeight: weight.normal },
    semibold: { fontWeight: weight.semiBold },
    bold: { fontWeight: weight.bold },
  }),
  size: StyleSheet.create({
    xxxs7: { fontSize: size.xxxs },
    xxs10: { fontSize: size.xxs },
    xs11: { fontSize: size.xs },
    s12: { fontSize: size.s },
    m14: { fontSize: size.m },
    l16: { fontSize: size.l },
    xl20: { fontSize: size.xl },
    xxl24: { fontSize: size.xxl },
    xxl32: { fontSize: size.xxl32 },
    xxxl40: { fontSize: size.xxxl },
  }),
  height: StyleSheet.create({
    s: { lineHeight: 16 },
    m: { lineHeight: 20 },
    l: { lineHeight: 28 },
    xl: { lineHeight: 32 },
    xxl: { lineHeight: 40 },
  }),
  transform: StyleSheet.create({
    upper: { textTransform: 'uppercase' },
    lower: { textTransform: 'lowercase' },
    capital: { textTransform: 'capitalize' },
  }),
  textDecorationLine: StyleSheet.create({
    undreline: { textDecorationLine: 'underline' },
    lineThrough: { textDecorationLine: 'line-through' },
    both: { textDecorationLine: 'underline line-through' },
  }),
};

/**
 * Keep each text inside its container. Otherwise, browsers would make the box of a text that can't wrap wider than the
 * container.
 */
const maxWidth = '100%';

export const position = StyleSheet.create({
  left: { maxWidth, alignItems: 'flex-start' },
  center: { maxWidth, alignItems: 'center' },
  right: { maxWidth, alignItems: 'flex-end' },
}) satisfies Record<string, ViewStyle>;

const defaultText: TextStyle = {
  fontSize: size.m,
  fontWeight: weight.regular,
  textTransform: 'none',
  color: colors.primary[90],
};

export const subThemeText = makeSubThemeTable(
  { default: defaultText },
  { default: { color: colors.primary[0] } },
);
