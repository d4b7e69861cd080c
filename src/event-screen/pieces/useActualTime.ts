import type { Event } from '@/api/models/events';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { formatDate } from '@/sports-data/events/utils/format-date';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';

type TimedEvent = Pick<Event, 'statistics' | 'eventDate'>;

const { CurrentTime, RemainingTime, AddTime } = EEventStatisticsCodes;

/** The clock of the match, or its start while it has none. */
export const useActualTime = (event: TimedEvent) => {
  // Read always: the name of the month is in the current language too.
  const minutes = useInject(ILocalizationServiceTid).get('min');
  const find = (code: EEventStatisticsCodes) => getEventStatisticsByCode(event, code)?.value;
  const addedTime = find(AddTime);
  return (
    find(CurrentTime) ||
    find(RemainingTime) ||
    (addedTime && Number.parseInt(addedTime, 10) !== 0
      ? `+ ${addedTime} ${minutes}`
      : formatDate(event.eventDate))
  );
};
