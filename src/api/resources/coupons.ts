import type { AppliedCouponStatus } from '@/core/wire';
import { appliedCoupon } from '../models/coupons';
import { itemList } from '../models/lists';
import { get, path, query } from '../request/operation';
import { privateResource, publicResource } from '../request/resource';
import { locale } from './values';

const getAppliedCoupons = get(
  '/accounts/{account-id}/coupons',
  {
    accountId: path<string>('account-id'),
    applyStatuses: query<AppliedCouponStatus[]>('apply-statuses'),
    locale,
  },
  itemList(appliedCoupon),
);

/** @kept Not used by this app, but by other apps that share this code and request bonus coupons without cookies. */
export class CouponsApi extends publicResource({ getAppliedCoupons }, { isShared: false }) {}

export class LoyaltyApi extends privateResource({ getAppliedCoupons }) {}
