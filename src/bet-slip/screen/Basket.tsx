import { observer } from 'mobx-react-lite';
import { useAppSelector } from '@/core/store';
import { HeaderGrabber, KeyboardAvoidingView, OutdatedNotice, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { BasketHeader } from '../card-list/BasketHeader';
import { selectBasketOutcomesLength } from '../selectors/outcomes';
import { selectAreSlipOddsOutdated } from '../selectors/slip';
import { BasketFilter } from './BasketFilter';
import { BasketFooter } from './BasketFooter';
import { BasketList } from './BasketList';
import { EmptyBasket } from './EmptyBasket';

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
