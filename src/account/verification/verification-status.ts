import { type RootState, useAppSelector } from '@/core/store';
import { ClientVerificationStatusEnum } from '@/core/wire';
import { selectAccountUser, selectTimesVerificationSent } from '../provider/selectors';

export type VerificationStatus = 'due' | 'awaited' | 'passed';

/** Some servers decide at once, others have somebody look at the data first. */
export const selectVerificationStatus = (state: RootState): VerificationStatus => {
  const { verification_status: status, iddata } = selectAccountUser(state) ?? {};
  if (status === ClientVerificationStatusEnum.Verified) return 'passed';
  const isUnderWay = status === ClientVerificationStatusEnum.PartlyVerified && !!iddata;
  return isUnderWay || selectTimesVerificationSent(state) > 0 ? 'awaited' : 'due';
};

export const useVerificationStatus = () => useAppSelector(selectVerificationStatus);
