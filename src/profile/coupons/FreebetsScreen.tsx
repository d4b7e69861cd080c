import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  selectHasLoyaltyFailed,
  selectIsLoyaltyAwaited,
  selectLoyaltyByFilter,
} from '@/account/provider/selectors';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { drawing } from '@/icons/frame';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { EmptyList } from '@/ui/blocks/EmptyList';
import { Icon } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { TitledPage } from '../page/TitledPage';
import { Dashes } from './Dashes';

/** The left and right ends of the dashed line across a coupon. Each has half a circle cut out of its outer edge. */
const IconVectorLeft = drawing(12, 24, [['M0 0H12V24H0V20A8 8 0 0 0 0 4Z', { color: '#FFFFFF' }]]);
const IconVectorRight = drawing(12, 24, [['M12 0H0V24H12V20A8 8 0 0 1 12 4Z', { color: '#FFFFFF' }]]);

interface FreebetProps {
  amount: number;
  expiredAt?: string;
  description?: string;
}

const Freebet = observer(({ amount, expiredAt, description }: FreebetProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleFreebet(tokens);
  const { BgTertiary } = tokens.Surface;
  const sum = [amount, useGetCurrencyIcon()].filter((part) => part !== undefined).join(' ');
  return (
    <ShadowView type="Elevation8ptCards" extraStyles={styles.card}>
      <View style={[styles.band, styles.top]}>
        <View style={styles.sum}>
          <Icon name="FreebetFilled" color={tokens.Content.PurplePrimary} />
          <TextComponent text={sum} size="xl20" weightType="bold" />
        </View>
        {!!expiredAt && (
          <TextComponent
            text={`${get('valid until')} ${dayjs(expiredAt).format('DD.MM.YYYY')}`}
            size="m14"
            position="left"
          />
        )}
      </View>
      <View style={styles.tear}>
        <IconVectorLeft color={BgTertiary} />
        <View style={styles.line}>
          <Dashes color={tokens.Divider.Primary} />
        </View>
        <IconVectorRight color={BgTertiary} />
      </View>
      <View style={[styles.band, styles.bottom]}>
        <TextComponent
          text={`${get('conditions of use')}:`}
          size="m14"
          weightType="semibold"
          position="left"
        />
        <TextComponent
          text={description}
          size="m14"
          height="m"
          position="left"
          color={tokens.Content.Secondary}
        />
      </View>
    </ShadowView>
  );
});

/** The list of the user's free bets: coupons that pay the stake of a bet. */
export const FreebetsScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const coupons = useAppSelector(selectLoyaltyByFilter);
  const isAwaited = useAppSelector(selectIsLoyaltyAwaited);
  const hasFailed = useAppSelector(selectHasLoyaltyFailed);
  return (
    <TitledPage title="freebets">
      {coupons.length > 0 ? (
        <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {coupons.map(({ id, expiredAt, coupon }) => (
            <Freebet key={id} amount={coupon.amount} expiredAt={expiredAt} description={coupon.description} />
          ))}
        </ScrollView>
      ) : (
        <EmptyList
          isAwaited={isAwaited}
          hasFailed={hasFailed}
          icon="FreebetFilled"
          title={get('display of freebets')}
        />
      )}
    </TitledPage>
  );
});

const getStyleFreebet = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { borderRadius: 16 },
  band: { gap: 8, paddingHorizontal: 16, backgroundColor: Surface.BgTertiary },
  top: { paddingTop: 16, paddingBottom: 4, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  bottom: { paddingTop: 4, paddingBottom: 16, borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tear: { flexDirection: 'row' },
  line: { flex: 1, flexDirection: 'row', backgroundColor: Surface.BgTertiary },
}));

const styles = StyleSheet.create({ list: { gap: 16, padding: 16 } });
