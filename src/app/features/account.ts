import { selectAccountUser } from '@/account/provider/selectors';
import { isUserSignedInPlace } from '@/core/navigation/user-place';
import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForAccount = () => {
  isUserSignedInPlace.fill((state) => !!selectAccountUser(state));
  panelPlaces.Authorize.fill(later(() => import('@/account/sign-in/Authorize'), 'Authorize'));
  panelPlaces.EnableCode.fill(later(() => import('@/account/pin/EnableCode'), 'EnableCode'));
  panelPlaces.RateApp.fill(later(() => import('@/account/surveys/RateApp'), 'RateApp'));
};
