import { namesOf } from '@/core/utils/names-of';

/** The direction of a payment. Payment screens receive it as their `type`. */
export const EBalanceFlowTypes = namesOf('Deposit', 'Withdraw');
export type EBalanceFlowTypes = keyof typeof EBalanceFlowTypes;
