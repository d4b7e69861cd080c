import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

interface TimeStatisticProps {
  /** "2nd half". */
  phase?: string;
  time: string;
}

export const TimeStatistic = observer(({ phase, time }: TimeStatisticProps) => {
  const { Content } = useTokenSubTheme();
  return (
    <View style={styles.row}>
      {!!phase && (
        <TextComponent
          withoutContainer
          text={phase}
          size="s12"
          height="s"
          weightType="normal"
          color={Content.TransparentPrimary}
          numberOfLines={1}
          textStyle={styles.phase}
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
        textStyle={styles.time}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 8 },
  phase: { flexShrink: 1 },
  time: { fontVariant: ['tabular-nums'] },
});
