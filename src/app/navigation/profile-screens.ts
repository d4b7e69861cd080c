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
export const PromotionsScreen = later(
  () => import('@/profile/promotions/PromotionsScreen'),
  'PromotionsScreen',
);
export const PromotionsAndBonusesScreen = later(
  () => import('@/profile/promotions/PromotionsAndBonusesScreen'),
  'PromotionsAndBonusesScreen',
);
export const PromotionScreen = later(() => import('@/profile/promotions/PromotionScreen'), 'PromotionScreen');
export const BonusCouponsScreen = later(
  () => import('@/profile/coupons/BonusCouponsScreen'),
  'BonusCouponsScreen',
);
export const FreebetsScreen = later(() => import('@/profile/coupons/FreebetsScreen'), 'FreebetsScreen');
export const StoriesPlayerScreen = later(
  () => import('@/profile/stories/StoriesPlayerScreen'),
  'StoriesPlayerScreen',
);
