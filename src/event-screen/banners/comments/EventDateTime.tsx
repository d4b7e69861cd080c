import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { formatDate } from '@/sports-data/events/utils/format-date';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import type { PageEvent } from '../../pieces/page-event';
import { useEventField } from '../../pieces/useEventField';

const { CurrentTime, RemainingTime, AddTime } = EEventStatisticsCodes;

/** The clock of a live match, or the start time. */
export const EventDateTime = observer(({ event: { id, live } }: { event: PageEvent }) => {
  const minutes = useInject(ILocalizationServiceTid).get('min');
  const styles = getStyleEventDateTime(useTokenSubTheme());
  const eventDate = useEventField(id, 'eventDate') ?? '';
  const statistics = useEventField(id, 'statistics');
  const [current, remaining, added] = [CurrentTime, RemainingTime, AddTime].map(
    (code) => getEventStatisticsByCode({ statistics }, code)?.value,
  );
  const hasClock = live && !!(current || remaining || added);
  const texts = hasClock
    ? [current, remaining, Number(added) ? `+ ${added} ${minutes}` : undefined]
    : [formatDate(eventDate)];
  return (
    <View style={styles.timeContainer}>
      {texts.filter(Boolean).map((text) => (
        <Text key={text} style={styles.time}>
          {text}
        </Text>
      ))}
    </View>
  );
});

const getStyleEventDateTime = makeStyleSheetFromTheme(({ Surface, Content }) => ({
  timeContainer: {
    flexDirection: 'row',
    minHeight: 16,
    borderRadius: 4,
    backgroundColor: Surface.TransparentSecondary,
  },
  time: {
    marginHorizontal: 4,
    fontSize: fonts.size.s,
    lineHeight: 16,
    fontWeight: fonts.weight.normal,
    color: Content.PermanentWhite,
  },
}));
