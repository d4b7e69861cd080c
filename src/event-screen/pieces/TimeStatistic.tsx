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
  // The row has room for two lines, because a start time and date need two lines on narrow phones. The negative margins
  // prevent the row from moving other elements.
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
