import { selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { useAppSelector } from '@/core/store';

/** Whether the user is known. Redraws when somebody comes or goes, and not with each new record of the same user. */
export const useIsUserKnown = () => useAppSelector((state) => !!selectAccountUser(state));

/** Nobody is signed in. A user whose profile hasn't come yet is neither this nor known. */
export const useIsGuest = () => useAppSelector(selectIsGuest);
