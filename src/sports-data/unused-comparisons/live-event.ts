import type { Event } from '@/api/models/events';
import { isEqual } from '@/core/utils/is-equal';
import { getEventStatisticsByCode, LEFT_BLOCK_STATISTICS } from '../statistics/codes';

type LiveEvent = Pick<Event, 'id' | 'status' | 'statistics' | 'comments'>;

/**
 * @kept Not used by this app, but by other apps that share this code. True if two versions of a live event have the
 * same status, match clock, phase (such as "first half") and comments from the server.
 */
export const isEqualLiveEvent = (
  { event: previous }: { event?: LiveEvent | null },
  { event: next }: { event?: LiveEvent | null },
) =>
  !!previous &&
  previous.id === next?.id &&
  previous.status === next.status &&
  isEqual(previous.comments, next.comments) &&
  LEFT_BLOCK_STATISTICS.every(
    (code) => getEventStatisticsByCode(previous, code)?.value === getEventStatisticsByCode(next, code)?.value,
  );
