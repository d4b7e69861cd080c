import { LiveStatus } from '@/event-lists/live-status/LiveStatus';
import { Sample } from '../Sample';
import { FOOTBALL } from '../samples/events';
import { liveStatistics } from '../samples/live-statistics';

export const LiveStatusPreview = () => (
  <Sample style={{ gap: 0 }}>
    {liveStatistics.map((statistics, place) => (
      <LiveStatus
        // biome-ignore lint/suspicious/noArrayIndexKey: the lists never change
        key={place}
        eventStatistics={statistics}
        eventTournamentSportId={FOOTBALL}
        isShowLivePin={place >= 2}
        containerStyle={{ marginVertical: 3 }}
      />
    ))}
  </Sample>
);
