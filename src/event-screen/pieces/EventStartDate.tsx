import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { formatDate, formattedTime } from '@/core/dates/format';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { limitLines, textLimit } from '@/platform/text';
import { TextComponent } from '@/ui/text';
import { fonts, useTokenSubTheme } from '@/ui/theme';
import { type FoldingSizes, useFoldingStyle } from './useFoldingStyle';

const block: FoldingSizes = { paddingTop: [6, 2] };
const timeLine: FoldingSizes = { height: [32, 28], marginBottom: [4, 0] };
const time: FoldingSizes = { scale: [1, 20 / 24] };

/** The time and date at which an event starts: "18:30" above "May 02". */
export const EventStartDate = observer(({ eventDate }: { eventDate: string }) => {
  const color = useTokenSubTheme().Content.PermanentWhite;
  const { currentLocale } = useInject(ILocalizationServiceTid);
  return (
    <Animated.View style={[styles.container, useFoldingStyle(block)]}>
      <Animated.View style={[styles.timeLine, useFoldingStyle(timeLine)]}>
        <Animated.Text {...textLimit} style={[limitLines(styles.time), { color }, useFoldingStyle(time)]}>
          {formattedTime(eventDate)}
        </Animated.Text>
      </Animated.View>
      <TextComponent
        text={formatDate(eventDate, currentLocale === 'en' ? 'MMMM DD' : 'DD MMMM')}
        size="s12"
        height="s"
        weightType="bold"
        color={color}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingBottom: 6 },
  timeLine: { justifyContent: 'center' },
  time: {
    fontSize: fonts.size.xxl,
    lineHeight: 32,
    fontWeight: fonts.weight.bold,
    fontVariant: ['tabular-nums'],
  },
});
