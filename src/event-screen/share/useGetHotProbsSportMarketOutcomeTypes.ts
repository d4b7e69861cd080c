import {
  COMMON_GROUP_ID,
  useGetGroupRelateToSportId,
} from '@/sports-data/reference/useGetGroupRelateToSportId';
import { HOT_PROBS_MARKETS_OUTCOMES_MAP } from '@/sports-data/vocabulary';

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the outcomes of a sport's most important
 * markets, which these apps show as columns.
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
