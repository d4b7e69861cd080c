import { StyleSheet } from 'react-native';
import { type ColorTokenSet, ColorTokens } from './tokens';

type Sheet<Styles> = StyleSheet.NamedStyles<Styles>;

/** Makes a component's styles from the theme's colours, once for each theme switch and not at each drawing. */
export const makeStyleSheetFromTheme = <Styles extends Sheet<Styles> | Sheet<Record<string, unknown>>>(
  build: (tokens: ColorTokenSet) => Styles & Sheet<Record<string, unknown>>,
) => {
  let builtFrom: ColorTokenSet | undefined;
  let sheet: Styles;
  return (tokens: ColorTokenSet = ColorTokens.LIGHT): Styles => {
    if (tokens !== builtFrom) {
      sheet = StyleSheet.create(build(tokens));
      builtFrom = tokens;
    }
    return sheet;
  };
};
