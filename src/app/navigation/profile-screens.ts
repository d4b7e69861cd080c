import { later } from '@/ui/later';

export const ProfileScreen = later(() => import('@/profile/screen/ProfileScreen'), 'ProfileScreen');
export const PersonalDataScreen = later(
  () => import('@/profile/personal/PersonalDataScreen'),
  'PersonalDataScreen',
);
export const SafetyScreen = later(() => import('@/profile/personal/SafetyScreen'), 'SafetyScreen');
export const SettingsScreen = later(() => import('@/profile/appearance/SettingsScreen'), 'SettingsScreen');
export const LanguageChangeScreen = later(
  () => import('@/profile/appearance/LanguageChangeScreen'),
  'LanguageChangeScreen',
);
