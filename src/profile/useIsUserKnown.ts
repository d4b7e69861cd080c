import { selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { useAppSelector } from '@/core/store';

/** True if the user's profile has loaded. Re-renders only when this changes, not with each update of the profile. */
export const useIsUserKnown = () => useAppSelector((state) => !!selectAccountUser(state));

/**
 * True if nobody is signed in. While the profile of a signed-in user is loading, both this hook and `useIsUserKnown`
 * return false.
 */
export const useIsGuest = () => useAppSelector(selectIsGuest);
