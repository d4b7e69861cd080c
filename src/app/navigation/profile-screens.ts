import { later } from '@/ui/later';

export const ProfileScreen = later(() => import('@/app/rest'), 'ProfileScreen');
export const PersonalDataScreen = later(() => import('@/app/rest'), 'PersonalDataScreen');
export const SafetyScreen = later(() => import('@/app/rest'), 'SafetyScreen');
export const SettingsScreen = later(() => import('@/app/rest'), 'SettingsScreen');
export const LanguageChangeScreen = later(() => import('@/app/rest'), 'LanguageChangeScreen');

export const NotificationsScreen = later(() => import('@/app/rest'), 'NotificationsScreen');
export const AboutScreen = later(() => import('@/app/rest'), 'AboutScreen');
export const FAQScreen = later(() => import('@/app/rest'), 'FAQScreen');
export const LiveChatScreen = later(() => import('@/app/rest'), 'LiveChatScreen');
export const RefundPolicyScreen = later(() => import('@/app/rest'), 'RefundPolicyScreen');
export const StatisticsScreen = later(() => import('@/app/rest'), 'StatisticsScreen');
export const PromotionsScreen = later(() => import('@/app/rest'), 'PromotionsScreen');
export const PromotionsAndBonusesScreen = later(() => import('@/app/rest'), 'PromotionsAndBonusesScreen');
export const PromotionScreen = later(() => import('@/app/rest'), 'PromotionScreen');
export const BonusCouponsScreen = later(() => import('@/app/rest'), 'BonusCouponsScreen');
export const FreebetsScreen = later(() => import('@/app/rest'), 'FreebetsScreen');
export const StoriesPlayerScreen = later(() => import('@/app/rest'), 'StoriesPlayerScreen');
