import { View } from 'react-native';
import { OutcomeCard } from '@/bet-slip/card-list/BetBasket';
import { Sample, SampleTitle } from '../Sample';
import { basketOutcome } from '../samples/basket-outcome';

export const CouponCardsPreview = () => (
  <Sample style={{ overflow: 'hidden' }}>
    <SampleTitle text="Coupon Card" />
    <View>
      <OutcomeCard outcome={basketOutcome} input isPrevIdSame={false} />
      <OutcomeCard outcome={basketOutcome} input={false} isPrevIdSame={false} />
    </View>
  </Sample>
);
