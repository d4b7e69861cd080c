import type { Event } from '@/api/models/events';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { formatDate } from '@/sports-data/events/utils/format-date';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';

type TimedEvent = Pick<Event, 'statistics' | 'eventDate'>;

const { CurrentTime, RemainingTime, AddTime } = EEventStatisticsCodes;

/** Returns the clock of a match, or its start time if it has no clock. */
export const useActualTime = (event: TimedEvent) => {
  // Read a translated text at each render, even if it isn't shown. The component then re-renders after a change of the
  // language, which also translates the date below.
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
