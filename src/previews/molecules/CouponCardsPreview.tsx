import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { OutcomeCard } from '@/bet-slip/coupon/BetBasket';
import { Sample, SampleTitle } from '../Sample';
import { basketOutcome } from '../samples/basket-outcome';

export const CouponCardsPreview = () => {
  const noList = useRef<ScrollView>(null);
  return (
    <Sample style={{ overflow: 'hidden' }}>
      <SampleTitle text="Coupon Card" />
      <View>
        <OutcomeCard outcome={basketOutcome} input isPrevIdSame={false} list={noList} />
        <OutcomeCard outcome={basketOutcome} input={false} isPrevIdSame={false} list={noList} />
      </View>
    </Sample>
  );
};
