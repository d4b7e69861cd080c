import { AppliedCouponStatus } from '@/core/wire';
import { ELoyaltyStatus } from '../vocabulary';

const { Created, Used, Expired } = AppliedCouponStatus;

export const LOYALTY_ACTIVE_STATUS: readonly AppliedCouponStatus[] = [Created];
export const LOYALTY_ALL_STATUS: readonly AppliedCouponStatus[] = [Created, Used, Expired];
export const LOYALTY_ARCHIVE_STATUS: readonly AppliedCouponStatus[] = [Used, Expired];

/** Groups coupons for free bets by the tabs of the coupon screen, such as "active". A coupon can be in two tabs. */
export const groupCouponsByStatus = <Coupon extends { status?: AppliedCouponStatus }>(
  coupons: readonly Coupon[],
): Record<ELoyaltyStatus, Coupon[]> => {
  const withOneOf = (statuses: readonly AppliedCouponStatus[]) =>
    coupons.filter(({ status }) => status && statuses.includes(status));
  return {
    [ELoyaltyStatus.ACTIVE]: withOneOf(LOYALTY_ACTIVE_STATUS),
    [ELoyaltyStatus.ALL]: withOneOf(LOYALTY_ALL_STATUS),
    [ELoyaltyStatus.ARCHIVE]: withOneOf(LOYALTY_ARCHIVE_STATUS),
  };
};
