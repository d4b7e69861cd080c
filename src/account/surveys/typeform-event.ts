import { namesOf } from '@/core/utils/names-of';

/** The actions after which a user may be invited to a survey. */
export const ETypeformEvent = namesOf('RateApp', 'Deposit', 'Withdraw', 'Bet', 'DeleteCoupon', 'Login');
export type ETypeformEvent = keyof typeof ETypeformEvent;
