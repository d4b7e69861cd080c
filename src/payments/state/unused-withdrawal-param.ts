import { useAppSelector } from '@/core/store';
import type { MethodParameterType } from '@/core/wire';
import { findTransactionParam } from './methods';
import { selectCurrentWithdrawalMethod } from './selectors';

/**
 * @kept Not used by this app, but by other apps that share this code and show all fields of a withdrawal on one page.
 * Returns whether the selected payment method asks for a certain detail, such as the card number.
 */
export const useCheckActiveWithdrawalParam = (type: MethodParameterType) =>
  useAppSelector(
    (state) => !!findTransactionParam(selectCurrentWithdrawalMethod(state)?.withdraw_params, type),
  );
