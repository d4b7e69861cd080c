import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { formatDate } from '@/sports-data/events/utils/format-date';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { TextComponent } from '@/ui/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { type Counter, CounterStrip } from '../../pieces/CounterStrip';
import { type PageEvent, useEventField } from '../../pieces/event-fields';
import { Competitors, collapsing } from './Competitors';
import { IEventBannerCommentsVMTid } from './event-banner-comments-vm';

const { CurrentTime, RemainingTime, AddTime } = EEventStatisticsCodes;

/** The clock of a live match, or the start time. */
const EventDateTime = observer(({ event: { id, live } }: { event: PageEvent }) => {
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

const EEventBannerHeight = { COLLAPSED: 98, STRETCHED_LIVE: 108, STRETCHED_LINE: 50, COMMENT: 16, STAT: 64 };

/** The statistics that the event's header shows, by sport id. 100 is football. */
const STATS_SPORTS: Partial<Record<number, readonly Counter[]>> = {
  100: ['corners', 'yellowCards', 'shotsOffTarget', 'shotsOnTarget', 'freeKicks'],
};

const getStretchedHeight = (isLive: boolean, hasComment: boolean) => {
  const { STRETCHED_LIVE, STRETCHED_LINE, COMMENT, STAT } = EEventBannerHeight;
  return (isLive ? STRETCHED_LIVE : STRETCHED_LINE) + (hasComment ? COMMENT : 0) + STAT;
};

export const EventBannerComments = observer(({ event }: { event: PageEvent }) => {
  const { id, live } = event;
  const { collapsed } = useInject(IEventBannerCommentsVMTid);
  const { Content } = useTokenSubTheme();
  const comment = useEventField(id, 'comment');
  const counters = STATS_SPORTS[useEventField(id, 'tournament')?.sportId ?? 0];
  const maxHeight = collapsed ? EEventBannerHeight.COLLAPSED : getStretchedHeight(live, !!comment);
  return (
    <Animated.View style={[styles.banner, collapsing, { maxHeight }]}>
      <Competitors eventId={id} collapsed={collapsed} />
      <Animated.View style={[styles.timeRow, collapsing, { marginTop: collapsed ? 4 : 9.5 }]}>
        <EventDateTime event={event} />
      </Animated.View>
      {!!comment && (
        <TextComponent
          text={comment}
          size="xxs10"
          weightType="normal"
          position="left"
          color={Content.TransparentPrimary}
          numberOfLines={1}
          style={styles.comment}
        />
      )}
      {live && counters && (
        <Animated.View style={[styles.counters, collapsing, { opacity: collapsed ? 0 : 1 }]}>
          <CounterStrip eventId={id} counters={counters} />
        </Animated.View>
      )}
    </Animated.View>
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

const styles = StyleSheet.create({
  // Leave 10 points free at the bottom, because the list of markets covers this area.
  banner: { padding: 16, marginBottom: 10, overflow: 'hidden' },
  timeRow: { flexDirection: 'row' },
  comment: { marginTop: 6 },
  // `CounterStrip` has its own margin, so compensate for the padding of the banner.
  counters: { marginHorizontal: -12 },
});
