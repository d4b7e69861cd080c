import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { colors, fonts, GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { addOpacityColor } from '@/ui/theme/add-opacity-color';

/** Results of a bet or a payment. Each value is the key of a translated text. */
export const EResultType = {
  WIN: 'win',
  /** The bet isn't settled yet, and the amount beside this label is the possible win. */
  POSSIBILITY_WIN: 'possibility gain',
  LOSE: 'lost',
  SOLD: 'sold',
  RETURN: 'returned',
} as const satisfies Record<string, TextKey>;
export type EResultType = (typeof EResultType)[keyof typeof EResultType];

export interface TagResultProps {
  result?: EResultType;
  /** The text to show instead of `result`. The colours still depend on `result`. */
  resultText?: TextKey;
}

export const TagResult = observer(({ result, resultText }: TagResultProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleTagResult(useTokenSubTheme());
  const { backgroundColor, color } = styles[result ?? EResultType.LOSE];
  const key = resultText || result;
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <Text style={[styles.text, { color }]}>{key && get(key).toLowerCase()}</Text>
    </View>
  );
});

const { Green, Blue, Yellow } = GlobalColors;

const getStyleTagResult = makeStyleSheetFromTheme(({ Surface, Content }) => ({
  tag: { alignSelf: 'flex-start', paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4 },
  text: {
    fontSize: fonts.size.s,
    lineHeight: 16,
    fontWeight: fonts.weight.semiBold,
    fontVariant: ['small-caps'],
    letterSpacing: 0.1,
  },
  [EResultType.WIN]: { backgroundColor: colors.green[50], color: Content.PermanentWhite },
  [EResultType.POSSIBILITY_WIN]: { backgroundColor: addOpacityColor(Green[60], 15), color: Green[50] },
  [EResultType.SOLD]: { backgroundColor: addOpacityColor(Blue[50], 15), color: Blue[50] },
  [EResultType.RETURN]: { backgroundColor: Yellow[50], color: Content.PermanentWhite },
  [EResultType.LOSE]: { backgroundColor: Surface.ShadowSecondary, color: Content.Secondary },
}));
