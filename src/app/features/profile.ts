import { PersonalData } from '@/profile/user-block/PersonalData';
import { userBlockPlace } from '@/ui/header';

export const fillForProfile = () => {
  userBlockPlace.fill(PersonalData);
};
