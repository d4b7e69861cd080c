import { namesOf } from '@/core/utils/names-of';

/**
 * The types of bets: one bet for each outcome, one accumulator of all outcomes, or a system of several accumulators.
 */
export const EBetTypes = namesOf('Ordinar', 'Express', 'System');
export type EBetTypes = keyof typeof EBetTypes;

export const EMakeBetStatus = namesOf('init', 'loading', 'success', 'error');
export type EMakeBetStatus = keyof typeof EMakeBetStatus;

export const EBasketHeaderTypes = namesOf('Coupon', 'History');
export type EBasketHeaderTypes = keyof typeof EBasketHeaderTypes;

export const EMobileModalType = { SETTINGS: 0, OUTCOMES: 1, CALCULATOR: 2, OFF: 3, BONUS_COUPON: 4 } as const;
export type EMobileModalType = (typeof EMobileModalType)[keyof typeof EMobileModalType];

/**
 * The user can select a bet type if the bet slip contains at least this many outcomes. An empty bet slip has the type
 * `Ordinar`.
 */
export const LEAST_OUTCOMES: Record<EBetTypes, number> = { Ordinar: 0, Express: 2, System: 3 };

/** The position of each bet type's page on the bet slip's screen. */
export const LIST_INDEXES = { Ordinar: 0, Express: 1, System: 2 } as const satisfies Record<
  EBetTypes,
  number
>;
export const LIST_BET_TYPES: readonly EBetTypes[] = ['Ordinar', 'Express', 'System'];
