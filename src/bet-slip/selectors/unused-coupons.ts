// @kept This app uses nothing in this file. Other apps that share this code let the user pay for a bet with a coupon.

import { createSelector } from '@reduxjs/toolkit';
import { selectLoyalty } from '@/account/provider/selectors';
import { ELoyaltyCoupons } from '@/account/vocabulary';
import type { AppliedCoupon } from '@/api/models/coupons';
import { EMPTY_ARRAY } from '@/core/config';
import type { RootState } from '@/core/store';
import { AppliedCouponStatus } from '@/core/wire';
import { EBetTypes } from '../vocabulary/bet-types';
import { selectBasketOutcomesLength } from './outcomes';
import { getBasketAppliedCouponIds, selectBasketBetTypeTab } from './slip';

/** Returns the coupons that the user hasn't used yet. */
export const selectLoyaltyCouponCreatedStatus = createSelector([selectLoyalty], (coupons) =>
  coupons.filter(({ status }) => status === AppliedCouponStatus.Created),
);

const selectSplitCoupons = createSelector(
  [selectLoyaltyCouponCreatedStatus, getBasketAppliedCouponIds],
  (coupons, suitableIds) => ({
    suitable: coupons.filter(({ id }) => suitableIds.includes(id)),
    others: coupons.filter(({ id }) => !suitableIds.includes(id)),
  }),
);

/** Coupons can pay for one single bet or an accumulator, but not for a system. */
const selectAreCouponsOffered = (state: RootState) => {
  const betType = selectBasketBetTypeTab(state);
  return (
    betType === EBetTypes.Express || (betType === EBetTypes.Ordinar && selectBasketOutcomesLength(state) <= 1)
  );
};

export const selectActiveLoyaltyByAppliedCouponIds = (state: RootState): readonly AppliedCoupon[] =>
  selectAreCouponsOffered(state) ? selectSplitCoupons(state).suitable : EMPTY_ARRAY;

export const selectActiveLoyaltyWithoutAppliedCouponIds = (state: RootState): readonly AppliedCoupon[] =>
  selectAreCouponsOffered(state) ? selectSplitCoupons(state).others : EMPTY_ARRAY;

type CouponsByBetType = Record<EBetTypes, readonly AppliedCoupon[]>;

const selectSuitableByBetType = createSelector(
  [selectSplitCoupons, selectBasketOutcomesLength],
  ({ suitable }, count): CouponsByBetType => ({
    Ordinar: count <= 1 ? suitable : EMPTY_ARRAY,
    Express: suitable,
    System: EMPTY_ARRAY,
  }),
);

const selectUnsuitableByBetType = createSelector(
  [selectSplitCoupons, selectLoyaltyCouponCreatedStatus, selectBasketOutcomesLength],
  ({ others }, all, count): CouponsByBetType => ({
    Ordinar: count <= 1 ? others : all,
    Express: others,
    System: all,
  }),
);

export const selectActiveLoyaltyByAppliedCouponIdsByBetType = (state: RootState, kind: ELoyaltyCoupons) =>
  kind === ELoyaltyCoupons.SUITABLE ? selectSuitableByBetType(state) : selectUnsuitableByBetType(state);

export const selectIsBasketSuitableBonusCouponsShown = (state: RootState) =>
  selectBasketOutcomesLength(state) > 0 && selectActiveLoyaltyWithoutAppliedCouponIds(state).length > 0;
