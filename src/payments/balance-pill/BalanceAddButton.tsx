import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';

/** Shows a plus sign beside the balance. The component that contains the sign and the balance handles presses. */
export const BalanceAddButton = observer(({ isEvent }: { isEvent: boolean }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Surface, Content } = useTokenSubTheme();
  const backgroundColor = isEvent ? Surface.PermanentWhite : Surface.AccentPrimary;
  return (
    <View role="img" aria-label={get('top up')} style={[styles.badge, { backgroundColor }]}>
      <Icon name="Plus" size={16} color={isEvent ? Content.PermanentBlack : Content.Inverse} />
    </View>
  );
});

const styles = StyleSheet.create({
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
