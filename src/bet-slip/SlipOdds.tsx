import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectAreSlipOddsOutdated } from './selectors/slip';

/** Dims the bet slip's odds, and amounts calculated from them, while they may be outdated. */
export const SlipOdds = ({ children }: PropsWithChildren) => {
  const areOutdated = useAppSelector(selectAreSlipOddsOutdated);
  return <View style={areOutdated && { opacity: 0.4 }}>{children}</View>;
};
