import { selectAccountUser } from '@/account/provider/selectors';
import { useAppSelector } from '@/core/store';

/** Redraws when somebody comes or goes, and not with each new record of the same user. */
export const useIsSignedIn = () => useAppSelector((state) => !!selectAccountUser(state));
