import { selectIsGuest } from '@/account/provider/selectors';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { sessionSlot } from '@/api/http/session-slot';
import { container } from '@/core/ioc';
import { isUserSignedInSlot } from '@/core/navigation/user-slot';
import { later } from '@/ui/later';
import { panelSlots } from '@/ui/overlays/panel';

export const fillForAccount = () => {
  sessionSlot.fill(() => container.get(IAuthServiceTid));
  isUserSignedInSlot.fill((state) => !selectIsGuest(state));
  panelSlots.Authorize.fill(later(() => import('@/app/deferred'), 'Authorize'));
  panelSlots.EnableCode.fill(later(() => import('@/app/deferred'), 'EnableCode'));
  panelSlots.RateApp.fill(later(() => import('@/app/deferred'), 'RateApp'));
};
