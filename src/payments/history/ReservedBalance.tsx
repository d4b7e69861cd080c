import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { useBalanceFormatter } from '../balance-pill/useBalanceFormatter';

/** The amount that is reserved for unfinished withdrawals. */
export const ReservedBalance = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { reservedBalance } = useBalanceFormatter();
  const { Primary, Secondary } = useTokenSubTheme().Content;
  const text = { size: 's12', height: 's' } as const;
  return (
    <View style={styles.row}>
      <TextComponent {...text} text={get('in processing')} weightType="regular" color={Secondary} />
      <TextComponent {...text} text={reservedBalance} weightType="bold" color={Primary} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 12,
  },
});
