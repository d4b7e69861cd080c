import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { shrinkToFit } from '@/platform/shrink-to-fit';
import { TextComponent } from '@/ui/text';
import { fonts, useTokenSubTheme } from '@/ui/theme';

interface TimeStatisticProps {
  /** For example "2nd half". */
  phase?: string;
  time: string;
}

export const TimeStatistic = observer(({ phase, time }: TimeStatisticProps) => {
  const { Content } = useTokenSubTheme();
  const fitting = shrinkToFit(time, fonts.size.s);
  return (
    <View style={[styles.row, fitting.frame]}>
      {!!phase && (
        <TextComponent
          withoutContainer
          text={phase}
          size="s12"
          height="s"
          weightType="normal"
          color={Content.TransparentPrimary}
          numberOfLines={1}
        />
      )}
      <TextComponent
        withoutContainer
        text={time}
        size="s12"
        height="s"
        weightType="bold"
        color={Content.PermanentWhite}
        numberOfLines={1}
        adjustsFontSizeToFit
        textStyle={[styles.time, fitting.text]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  // Usually there is one line, 8 points below the score. On narrow phones, a match without a clock needs two. Negative
  // margins make room for them, so that nothing else moves.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
    columnGap: 4,
    height: 32,
    marginBottom: -8,
    marginHorizontal: -6,
  },
  time: { fontVariant: ['tabular-nums'] },
});
