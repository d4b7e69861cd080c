import { EnableCode } from '@/account/pin/EnableCode';
import { selectAccountUser } from '@/account/provider/selectors';
import { Authorize } from '@/account/sign-in/Authorize';
import { RateApp } from '@/account/surveys/RateApp';
import { isUserSignedInPlace } from '@/core/navigation/user-place';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForAccount = () => {
  isUserSignedInPlace.fill((state) => !!selectAccountUser(state));
  panelPlaces.Authorize.fill(Authorize);
  panelPlaces.EnableCode.fill(EnableCode);
  panelPlaces.RateApp.fill(RateApp);
};
