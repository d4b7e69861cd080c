import { observer } from 'mobx-react-lite';
import { selectAccountUser, selectIsUserAwaited } from '@/account/provider/selectors';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useToggleEventFavourite } from '@/sports-data/favourites/useToggleEventFavourite';
import { BottomPanelTypes, IBottomPanelVMTid, panelContentWith } from '@/ui/overlays/panel';
import { ISnackbarStoreTid } from '@/ui/overlays/snackbar';
import { HeaderButton } from '../pieces/HeaderButton';

const signInToFavourite = panelContentWith(BottomPanelTypes.Authorize, {
  subtitle: 'log in or sign up to favorite an event',
  icon: 'StarFilled',
} as const);

export const FavouriteStar = observer(({ eventId }: { eventId: number }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const { add } = useInject(ISnackbarStoreTid);
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  const isAwaited = useAppSelector(selectIsUserAwaited);
  const { isEventFavourite, toggleEventFavourite } = useToggleEventFavourite(eventId);

  const toggle = () => {
    if (!isSignedIn) {
      if (isAwaited) add({ label: get('account is loading') });
      else openPanel({ component: signInToFavourite });
      return;
    }
    toggleEventFavourite();
    add({ label: get(isEventFavourite ? 'event removed from favorites' : 'event added to favorites') });
  };

  return (
    <HeaderButton
      iconName={isEventFavourite ? 'StarFilled' : 'RateBoldLine'}
      accessibilityLabel={get(isEventFavourite ? 'favorite' : 'to favorites')}
      onPress={toggle}
    />
  );
});
