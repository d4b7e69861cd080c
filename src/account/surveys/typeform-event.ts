import { namesOf } from '@/core/utils/names-of';

/** What a user does before being asked for an opinion. */
export const ETypeformEvent = namesOf('RateApp', 'Deposit', 'Withdraw', 'Bet', 'DeleteCoupon', 'Login');
export type ETypeformEvent = keyof typeof ETypeformEvent;
