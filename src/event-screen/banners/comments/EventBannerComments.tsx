import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { type Counter, CounterStrip } from '../../pieces/CounterStrip';
import type { PageEvent } from '../../pieces/page-event';
import { useEventField } from '../../pieces/useEventField';
import { Competitors } from './Competitors';
import { collapsing } from './collapsing';
import { EventDateTime } from './EventDateTime';
import { IEventBannerCommentsVMTid } from './event-banner-comments-vm';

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
      <Animated.View style={[styles.time, collapsing, { marginTop: collapsed ? 4 : 9.5 }]}>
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

const styles = StyleSheet.create({
  // Leave 10 points free at the bottom, because the list of markets covers this area.
  banner: { padding: 16, marginBottom: 10, overflow: 'hidden' },
  time: { flexDirection: 'row' },
  comment: { marginTop: 6 },
  // `CounterStrip` has its own margin, so compensate for the padding of the banner.
  counters: { marginHorizontal: -12 },
});
