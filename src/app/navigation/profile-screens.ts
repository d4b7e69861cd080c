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

export const NotificationsScreen = later(
  () => import('@/profile/notifications/NotificationsScreen'),
  'NotificationsScreen',
);
export const AboutScreen = later(() => import('@/profile/documents/AboutScreen'), 'AboutScreen');
export const FAQScreen = later(() => import('@/profile/documents/FAQScreen'), 'FAQScreen');
export const LiveChatScreen = later(() => import('@/profile/support/LiveChatScreen'), 'LiveChatScreen');
export const RefundPolicyScreen = later(
  () => import('@/profile/support/RefundPolicyScreen'),
  'RefundPolicyScreen',
);
export const StatisticsScreen = later(() => import('@/profile/support/StatisticsScreen'), 'StatisticsScreen');
