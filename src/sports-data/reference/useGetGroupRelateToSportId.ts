import { useAppSelector } from '@/core/store';
import { selectHotProbabilitiesGroups } from './selectors';

/** The id of the market group for all sports that have no group of their own. */
export const COMMON_GROUP_ID = 1;

interface SportOnPlatform {
  sportId?: number | string;
  platform: 'mobile' | 'desktop';
}

/** Returns the group of markets that event lists and shared pictures show for a sport. */
export const useGetGroupRelateToSportId = ({ sportId, platform }: SportOnPlatform) =>
  useAppSelector((state) => {
    const groups = selectHotProbabilitiesGroups(state);
    const ofSport = Object.values(groups).find(
      ({ sports }) => sportId && sports[Number(sportId)]?.[platform],
    );
    return ofSport ?? groups[COMMON_GROUP_ID];
  });
