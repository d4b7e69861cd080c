import { appStatus } from './app-status';
import { commonWords } from './common-words';
import { documents } from './documents';
import { help } from './help';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { payments } from './payments';
import { profile } from './profile';
import { promotions } from './promotions';
import { security } from './security';
import { settings } from './settings';
import { signIn } from './sign-in';

export const accountTexts = {
  ...signIn,
  ...profile,
  ...security,
  ...payments,
  ...promotions,
  ...notifications,
  ...settings,
  ...appStatus,
  ...onboarding,
  ...help,
  ...commonWords,
  ...documents,
};
