import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { selectBasketOutcomesLength } from '@/bet-slip/selectors/outcomes';
import { useAppSelector } from '@/core/store';
import { useTokenSubTheme } from '@/ui/theme';

export const Footer = observer(({ loading }: { loading: boolean }) => {
  const { Content } = useTokenSubTheme();
  // Leave more space while the bet slip's button covers the end of the list.
  const withCoupon = useAppSelector((state) => selectBasketOutcomesLength(state) > 0);
  if (loading) return <ActivityIndicator color={Content.Secondary} style={styles.loading} />;
  return <View style={withCoupon ? styles.aboveCoupon : styles.space} />;
});

const styles = StyleSheet.create({
  loading: { alignSelf: 'center', paddingVertical: 12 },
  space: { height: 12 },
  aboveCoupon: { height: 64 },
});
