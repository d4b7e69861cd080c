import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectAreSlipOddsOutdated } from '../selectors/slip';

/** Around the slip's odds, and what follows from them: dimmed while they may have moved unseen. */
export const SlipOdds = ({ children }: PropsWithChildren) => {
  const areOutdated = useAppSelector(selectAreSlipOddsOutdated);
  return <View style={areOutdated && { opacity: 0.4 }}>{children}</View>;
};
