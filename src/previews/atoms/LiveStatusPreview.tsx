import { LiveStatus } from '@/event-lists/live-status/LiveStatus';
import { Sample } from '../Sample';
import { FOOTBALL } from '../samples/events';
import { liveStatistics } from '../samples/live-statistics';

export const LiveStatusPreview = () => (
  <Sample style={{ gap: 0 }}>
    {liveStatistics.map((statistics, index) => (
      <LiveStatus
        // biome-ignore lint/suspicious/noArrayIndexKey: the lists never change
        key={index}
        eventStatistics={statistics}
        eventTournamentSportId={FOOTBALL}
        isShowLivePin={index >= 2}
        containerStyle={{ marginVertical: 3 }}
      />
    ))}
  </Sample>
);
