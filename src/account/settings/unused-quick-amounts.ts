// @kept This app uses nothing in this file. Other apps that share this code need it for buttons with certain stakes.

import { adjustAmountForBackend } from '@/core/amounts/hundredths';
import { jsonParse } from '@/core/utils/json';
import { QuickAmountsType } from '@/core/wire';

/** Each stake is an amount in hundredths, such as 500 for 5 euros, or a percentage of the balance. */
export interface QuickAmounts {
  quickAmountsType: QuickAmountsType;
  fixedAmounts: number[];
  balancePercents: number[];
}

/**
 * Earlier versions of the app stored one of these numbers to remember whether the user's buttons for stakes contain
 * amounts or percentages of the balance.
 */
export enum QuickAmountsTypesDeprecated {
  sum = 0,
  percent = 1,
}

/**
 * The stakes for which the user wants buttons, as an earlier version of the app has stored them. Amounts are for
 * example in euros, not in cents.
 */
interface DeprecatedQuickAmounts {
  quickAmountsType: QuickAmountsTypesDeprecated;
  quickAmounts: Record<QuickAmountsTypesDeprecated, number[]>;
}

export const minPercentValue = 1;
export const maxPercentValue = 100;
export const maxAmountsCount = 5;

export const quickAmountsTypeMap = {
  [QuickAmountsTypesDeprecated.sum]: QuickAmountsType.FixedAmounts,
  [QuickAmountsTypesDeprecated.percent]: QuickAmountsType.BalancePercents,
};

export const quickAmountsByType = {
  [QuickAmountsType.BalancePercents]: 'balancePercents',
  [QuickAmountsType.FixedAmounts]: 'fixedAmounts',
} as const;

export const ValidateAmountErrors = {
  minValueError: 'minValueError',
  maxValueError: 'maxValueError',
  amountsCountError: 'amountsCountError',
} as const;
export type ValidateAmountErrors = keyof typeof ValidateAmountErrors;

export const validateQuickAmount = (
  value: number,
  min: number,
  count: number,
  max?: number,
): ValidateAmountErrors | undefined => {
  if (value < min) return ValidateAmountErrors.minValueError;
  if (max && value > max) return ValidateAmountErrors.maxValueError;
  return count > maxAmountsCount ? ValidateAmountErrors.amountsCountError : undefined;
};

export const convertDeprecatedQuickAmounts = ({
  quickAmounts,
  quickAmountsType,
}: DeprecatedQuickAmounts): QuickAmounts => ({
  quickAmountsType: quickAmountsTypeMap[quickAmountsType],
  fixedAmounts: quickAmounts[QuickAmountsTypesDeprecated.sum].map(adjustAmountForBackend),
  balancePercents: quickAmounts[QuickAmountsTypesDeprecated.percent],
});

/**
 * Returns the stakes for which the user wants buttons. If `stored` contains some from an earlier version of the app,
 * converts them to the current format. Otherwise, returns `current` or, if it is undefined, `defaults`.
 */
export const getQuickAmounts = (defaults: QuickAmounts, stored?: string, current?: QuickAmounts) => {
  const parsed = jsonParse(stored ?? '') as { quickAmountsSettings?: DeprecatedQuickAmounts } | undefined;
  const earlier = parsed?.quickAmountsSettings;
  return earlier ? convertDeprecatedQuickAmounts(earlier) : (current ?? defaults);
};
