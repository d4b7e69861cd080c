import {
  COMMON_GROUP_ID,
  useGetGroupRelateToSportId,
} from '@/sports-data/reference/useGetGroupRelateToSportId';
import { HOT_PROBS_MARKETS_OUTCOMES_MAP } from '@/sports-data/vocabulary';

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the outcomes whose odds these apps show
 * in lists of a sport's events, such as W1, X and W2.
 */
export const useGetHotProbsSportMarketOutcomeTypes = ({
  sportId,
  platformType = 'desktop',
}: {
  sportId: number;
  platformType?: 'mobile' | 'desktop';
}) => {
  const group = useGetGroupRelateToSportId({ sportId, platform: platformType });
  const outcomeTypes = group?.markets.flatMap((market) => HOT_PROBS_MARKETS_OUTCOMES_MAP[market]);
  return { outcomeTypes, groupId: group?.id ?? COMMON_GROUP_ID };
};
