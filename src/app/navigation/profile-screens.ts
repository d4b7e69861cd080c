import { later } from '@/ui/later';

export const ProfileScreen = later(() => import('@/app/deferred'), 'ProfileScreen');
export const PersonalDataScreen = later(() => import('@/app/deferred'), 'PersonalDataScreen');
export const SafetyScreen = later(() => import('@/app/deferred'), 'SafetyScreen');
export const SettingsScreen = later(() => import('@/app/deferred'), 'SettingsScreen');
export const LanguageChangeScreen = later(() => import('@/app/deferred'), 'LanguageChangeScreen');

export const NotificationsScreen = later(() => import('@/app/deferred'), 'NotificationsScreen');
export const AboutScreen = later(() => import('@/app/deferred'), 'AboutScreen');
export const FAQScreen = later(() => import('@/app/deferred'), 'FAQScreen');
export const LiveChatScreen = later(() => import('@/app/deferred'), 'LiveChatScreen');
export const RefundPolicyScreen = later(() => import('@/app/deferred'), 'RefundPolicyScreen');
export const StatisticsScreen = later(() => import('@/app/deferred'), 'StatisticsScreen');
export const PromotionsScreen = later(() => import('@/app/deferred'), 'PromotionsScreen');
export const PromotionsAndBonusesScreen = later(() => import('@/app/deferred'), 'PromotionsAndBonusesScreen');
export const PromotionScreen = later(() => import('@/app/deferred'), 'PromotionScreen');
export const BonusCouponsScreen = later(() => import('@/app/deferred'), 'BonusCouponsScreen');
export const FreebetsScreen = later(() => import('@/app/deferred'), 'FreebetsScreen');
export const StoriesPlayerScreen = later(() => import('@/app/deferred'), 'StoriesPlayerScreen');
