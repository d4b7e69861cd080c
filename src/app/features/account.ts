import { selectIsGuest } from '@/account/provider/selectors';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { sessionPlace } from '@/api/http/session-slot';
import { container } from '@/core/ioc';
import { isUserSignedInPlace } from '@/core/navigation/user-slot';
import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForAccount = () => {
  sessionPlace.fill(() => container.get(IAuthServiceTid));
  isUserSignedInPlace.fill((state) => !selectIsGuest(state));
  panelPlaces.Authorize.fill(later(() => import('@/app/deferred'), 'Authorize'));
  panelPlaces.EnableCode.fill(later(() => import('@/app/deferred'), 'EnableCode'));
  panelPlaces.RateApp.fill(later(() => import('@/app/deferred'), 'RateApp'));
};
