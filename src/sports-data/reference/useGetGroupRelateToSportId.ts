import { useAppSelector } from '@/core/store';
import { selectHotProbabilitiesGroups } from './selectors';

/**
 * The server divides sports into groups. Event lists show the same markets for all sports of a group. This group is for
 * all sports that don't belong to another one.
 */
export const COMMON_GROUP_ID = 1;

interface SportOnPlatform {
  sportId?: number | string;
  platform: 'mobile' | 'desktop';
}

/** Returns the group to which a sport belongs. Event lists show the same markets for all sports of a group. */
export const useGetGroupRelateToSportId = ({ sportId, platform }: SportOnPlatform) =>
  useAppSelector((state) => {
    const groups = selectHotProbabilitiesGroups(state);
    const ofSport = Object.values(groups).find(
      ({ sports }) => sportId && sports[Number(sportId)]?.[platform],
    );
    return ofSport ?? groups[COMMON_GROUP_ID];
  });
