import { useAppSelector } from '@/core/store';
import type { MethodParameterType } from '@/core/wire';
import { findTransactionParam } from './methods';
import { selectCurrentWithdrawalMethod } from './selectors';

/** @kept Whether the chosen withdrawal method asks for this. */
export const useCheckActiveWithdrawalParam = (type: MethodParameterType) =>
  useAppSelector(
    (state) => !!findTransactionParam(selectCurrentWithdrawalMethod(state)?.withdraw_params, type),
  );
