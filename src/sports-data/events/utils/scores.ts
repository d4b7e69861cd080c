import type { PeriodScore } from '@/api/models/events';

export const sortEventPeriodScores = (scores?: readonly PeriodScore[]) =>
  [...(scores ?? [])].sort((first, second) => first.periodNumber - second.periodNumber);
