import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { SettingItem } from '@/ui/blocks/SettingItem';
import { createToggle } from '@/ui/controls/toggle';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { ICouponSettingsServiceTid } from '../services/coupon-settings-service';

/** Two switches: whether to warn before the bet slip is cleared, and whether to remember the last stake. */
export const CouponSettings = observer(() => {
  const settings = useInject(ICouponSettingsServiceTid);
  const styles = getStyleCouponSetting(useTokenSubTheme());
  return (
    <View>
      <SettingItem
        title="warn clearing coupon"
        toggle={createToggle(settings.isWarnClearing, settings.toggleWarnClearing)}
        containerStyle={styles.row}
      />
      <SettingItem
        title="remember last bet amount"
        toggle={createToggle(settings.isRememberAmount, settings.toggleRememberAmount)}
        containerStyle={styles.row}
      />
    </View>
  );
});

const getStyleCouponSetting = makeStyleSheetFromTheme(({ Divider }) => ({
  row: { borderBottomWidth: 1, borderBottomColor: Divider.Primary },
}));
