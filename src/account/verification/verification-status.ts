import { type RootState, useAppSelector } from '@/core/store';
import { ClientVerificationStatusEnum } from '@/core/wire';
import { selectAccountUser, selectVerificationSubmissionCount } from '../provider/selectors';

export type VerificationStatus = 'required' | 'pending' | 'passed';

/**
 * Returns "pending" while a person checks the user's personal data. Some servers check the data immediately and never
 * have this status.
 */
export const selectVerificationStatus = (state: RootState): VerificationStatus => {
  const { verification_status: status, iddata } = selectAccountUser(state) ?? {};
  if (status === ClientVerificationStatusEnum.Verified) return 'passed';
  const isUnderWay = status === ClientVerificationStatusEnum.PartlyVerified && !!iddata;
  return isUnderWay || selectVerificationSubmissionCount(state) > 0 ? 'pending' : 'required';
};

export const useVerificationStatus = () => useAppSelector(selectVerificationStatus);
