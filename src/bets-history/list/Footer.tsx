import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

interface FooterProps {
  loading: boolean;
  /** The tab bar then covers more of the list. */
  withCoupon: boolean;
}

export const Footer = observer(({ loading, withCoupon }: FooterProps) => {
  const { Content } = useTokenSubTheme();
  if (loading) return <ActivityIndicator color={Content.Secondary} style={styles.loading} />;
  return <View style={withCoupon ? styles.aboveCoupon : styles.space} />;
});

const styles = StyleSheet.create({
  loading: { alignSelf: 'center', paddingVertical: 12 },
  space: { height: 12 },
  aboveCoupon: { height: 64 },
});
