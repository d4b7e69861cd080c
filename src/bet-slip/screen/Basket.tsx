import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { selectIsUserAwaited } from '@/account/provider/selectors';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { FullScreenLoader } from '@/ui/loaders';
import { HeaderGrabber, KeyboardAvoidingView, OutdatedNotice, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { selectBasketOutcomesLength } from '../selectors/outcomes';
import { selectAreSlipOddsOutdated, selectIsSlipAwaited } from '../selectors/slip';
import { IQuickBetServiceTid } from '../services/quick-bet-service';
import { BasketFilter } from './BasketFilter';
import { BasketFooter } from './BasketFooter';
import { BasketHeader } from './BasketHeader';
import { BasketList } from './BasketList';

/**
 * Shown while the bet slip is empty. If the user has turned on quick bets, which are placed by a long press on an odds
 * button, also shows a button that opens their settings.
 */
const EmptyBasket = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { isQuickBetEnable } = useInject(IQuickBetServiceTid);
  const isUnknown = useAppSelector(selectIsUserAwaited);
  const isAwaited = useAppSelector(selectIsSlipAwaited);
  if (isUnknown) return <NoDataComponent icon="MyBets" title={get('account is loading')} />;
  if (!isQuickBetEnable && isAwaited) return <FullScreenLoader style={styles.clear} />;
  if (!isQuickBetEnable) return <NoDataComponent icon="MyBets" title={get('coupon is empty')} />;
  return (
    <NoDataComponent
      icon="LightningFilled"
      title={get('quick bet activated')}
      bottomComponent={
        <View style={styles.button}>
          <Button
            type="SECONDARY"
            size="S"
            text={get('set up')}
            onPress={() => navigate(CommonScreenName.QuickBetDescription)}
          />
        </View>
      }
    />
  );
});

const BasketOutdatedNotice = () => <OutdatedNotice isOutdated={useAppSelector(selectAreSlipOddsOutdated)} />;

export const Basket = observer(() => {
  const { Surface } = useTokenSubTheme();
  const isEmpty = useAppSelector((state) => selectBasketOutcomesLength(state) === 0);
  return (
    <ScreenContainer
      hasBottomInset
      bottomInsetColor={isEmpty ? Surface.BgPrimary : Surface.BgSecondary}
      style={{ backgroundColor: Surface.BgPrimary }}
    >
      <HeaderGrabber backgroundColor={Surface.BgPrimary} />
      <BasketHeader />
      <BasketFilter />
      {isEmpty ? (
        <EmptyBasket />
      ) : (
        <KeyboardAvoidingView>
          <BasketList />
          <BasketOutdatedNotice />
          <BasketFooter />
        </KeyboardAvoidingView>
      )}
    </ScreenContainer>
  );
});

const styles = StyleSheet.create({ button: { marginTop: 32 }, clear: { backgroundColor: 'transparent' } });
