import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { shrinkToFit } from '@/platform/shrink-to-fit';
import { TextComponent } from '@/ui/text';
import { fonts, useTokenSubTheme } from '@/ui/theme';

interface TimeStatisticProps {
  /** "2nd half". */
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
  // One line stands in the middle, 8 below the score. On a narrow phone a match without a clock has two: they take the
  // space above and below, and everything else stays in its place.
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
