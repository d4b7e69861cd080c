import { EnableCode } from '@/account/pin/EnableCode';
import { Authorize } from '@/account/sign-in/Authorize';
import { UnauthorizedData } from '@/account/sign-in/UnauthorizedData';
import { RateApp } from '@/account/surveys/RateApp';
import { userBlockPlace } from '@/ui/header';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForAccount = () => {
  userBlockPlace.fill(UnauthorizedData);
  panelPlaces.Authorize.fill(Authorize);
  panelPlaces.EnableCode.fill(EnableCode);
  panelPlaces.RateApp.fill(RateApp);
};
