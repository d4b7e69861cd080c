import { namesOf } from '@/core/utils/names-of';

/** Which way the money goes; the payment screens take it as their `type`. */
export const EBalanceFlowTypes = namesOf('Deposit', 'Withdraw');
export type EBalanceFlowTypes = keyof typeof EBalanceFlowTypes;
