import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { CouponSettings } from './CouponSettings';
import { FavoriteAmountsSetting } from './FavoriteAmountsSetting';
import { OddsChanged } from './OddsChanged';
import { QuickBet } from './QuickBet';
import { SectionTitle } from './SectionTitle';

export const BasketSettingsPanel = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleBasketSettingsPanel(useTokenSubTheme());
  return (
    <View style={styles.content}>
      <SectionTitle text={get('common settings')} />
      <View style={styles.card}>
        <CouponSettings />
        <OddsChanged />
      </View>
      <SectionTitle text={get('favorite amounts')} />
      <View style={styles.card}>
        <FavoriteAmountsSetting />
      </View>
      {globalConfig.FEATURE_FLAGS.QUICK_BET && (
        <View style={styles.last}>
          <QuickBet />
        </View>
      )}
    </View>
  );
});

const getStyleBasketSettingsPanel = makeStyleSheetFromTheme(({ Surface }) => ({
  content: { gap: 8, paddingTop: 8, paddingBottom: 12, paddingHorizontal: 16 },
  card: { borderRadius: 16, backgroundColor: Surface.BgTertiary },
  last: { marginTop: 8 },
}));
