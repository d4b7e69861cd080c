import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { BootScreen } from '@/app/boot/BootScreen';
import type { CommonScreenName } from '@/core/navigation';
import { pageSplash } from '@/platform/page-splash';
import { later } from '@/ui/later';
import { ProfileScreen, RateAppThanksScreen } from './later-screens';
import { StackPresentation, slideFromBottom } from './screen-options';
import { MainScreen } from './tabs/MainScreen';

interface ScreenRoute {
  component: ComponentType<StackScreenProps<ParamListBase>> | ComponentType;
  options?: StackNavigationOptions;
}

export interface RootScreen extends ScreenRoute {
  name: CommonScreenName;
}

type Group = Partial<Record<CommonScreenName, ScreenRoute>>;

const CodePassScreen = later(() => import('@/app/deferred'), 'CodePass');

// No animation in browsers, where the page's splash screen still covers the first screen.
const firstScreenOptions: StackNavigationOptions = pageSplash ? { animation: 'none' } : slideFromBottom;

const commonGroup = {
  Boot: { component: BootScreen },
  Main: { component: MainScreen, options: firstScreenOptions },
  CodePass: {
    component: CodePassScreen,
    options: { presentation: StackPresentation.Modal, headerShown: false, ...firstScreenOptions },
  },
  StoriesPlayer: { component: later(() => import('@/app/deferred'), 'StoriesPlayerScreen') },
} satisfies Group;

const cardGroup = {
  CodePassSettings: { component: CodePassScreen },
  BasketModal: {
    component: later(() => import('@/app/deferred'), 'Basket'),
    options: { headerShown: false },
  },
  Authorization: { component: later(() => import('@/app/deferred'), 'AuthorizationPage') },
  Unauthorized: { component: later(() => import('@/app/deferred'), 'UnauthorizedScreen') },
  Typeform: { component: later(() => import('@/app/deferred'), 'TypeformScreen') },
} satisfies Group;

const balanceGroup = {
  BalanceHistory: { component: later(() => import('@/app/deferred'), 'BalanceHistory') },
  Balance: { component: later(() => import('@/app/deferred'), 'BalancePage') },
  ChooseMethod: { component: later(() => import('@/app/deferred'), 'ChooseMethod') },
  PaymentForm: { component: later(() => import('@/app/deferred'), 'PaymentFormPage') },
  PaymentError: { component: later(() => import('@/app/deferred'), 'PaymentError') },
  WithdrawMethod: { component: later(() => import('@/app/deferred'), 'WithdrawalMethodPage') },
  Amount: { component: later(() => import('@/app/deferred'), 'AmountPage') },
  DepositCrypto: { component: later(() => import('@/app/deferred'), 'DepositCryptoPage') },
  OtpCode: { component: later(() => import('@/app/deferred'), 'OtpCodePage') },
  PaymentMethod: { component: later(() => import('@/app/deferred'), 'PaymentMethodPage') },
} satisfies Group;

const profileGroup = {
  BasketSettings: { component: later(() => import('@/app/deferred'), 'BasketSettingsScreen') },
  QuickBetDescription: { component: later(() => import('@/app/deferred'), 'QuickBetDescriptionScreen') },
  Profile: { component: ProfileScreen },
  Settings: { component: later(() => import('@/app/deferred'), 'SettingsScreen') },
  LanguageChange: { component: later(() => import('@/app/deferred'), 'LanguageChangeScreen') },
  PersonalData: { component: later(() => import('@/app/deferred'), 'PersonalDataScreen') },
  Safety: { component: later(() => import('@/app/deferred'), 'SafetyScreen') },
  Notifications: { component: later(() => import('@/app/deferred'), 'NotificationsScreen') },
  Promotions: { component: later(() => import('@/app/deferred'), 'PromotionsScreen') },
  PromotionsAndBonuses: { component: later(() => import('@/app/deferred'), 'PromotionsAndBonusesScreen') },
  Promotion: { component: later(() => import('@/app/deferred'), 'PromotionScreen') },
  BonusCoupons: { component: later(() => import('@/app/deferred'), 'BonusCouponsScreen') },
  Freebets: { component: later(() => import('@/app/deferred'), 'FreebetsScreen') },
  About: { component: later(() => import('@/app/deferred'), 'AboutScreen') },
  FAQ: { component: later(() => import('@/app/deferred'), 'FAQScreen') },
  LiveChat: { component: later(() => import('@/app/deferred'), 'LiveChatScreen') },
  RefundPolicy: { component: later(() => import('@/app/deferred'), 'RefundPolicyScreen') },
  Statistics: { component: later(() => import('@/app/deferred'), 'StatisticsScreen') },
  Results: { component: later(() => import('@/app/deferred'), 'ResultsScreen') },
  ChangePassword: { component: later(() => import('@/app/deferred'), 'ChangePasswordScreen') },
  EnableBiometric: { component: later(() => import('@/app/deferred'), 'EnableBiometricScreen') },
  Verification: { component: later(() => import('@/app/deferred'), 'VerificationScreen') },
  VerificationConfirmation: {
    component: later(() => import('@/app/deferred'), 'VerificationConfirmationScreen'),
  },
  SelectControlQuestion: { component: later(() => import('@/app/deferred'), 'SelectControlQuestionScreen') },
  RateAppThanks: { component: RateAppThanksScreen },
} satisfies Group;

const eGamesGroup = {
  BetGames: { component: later(() => import('@/app/deferred'), 'BetGames') },
  LiveGames: { component: later(() => import('@/app/deferred'), 'LiveGames') },
  SportGames: { component: later(() => import('@/app/deferred'), 'SportGames') },
  TurboGames: { component: later(() => import('@/app/deferred'), 'TurboGames') },
  TwainSport: { component: later(() => import('@/app/deferred'), 'TwainGames') },
  TurboGamesGame: { component: later(() => import('@/app/deferred'), 'TurboGamesGame') },
} satisfies Group;

/**
 * All screens that can cover the bottom tabs, by name. TypeScript reports an error here if a name in `CommonScreenName`
 * has no screen.
 */
const routes: Record<CommonScreenName, ScreenRoute> = {
  ...commonGroup,
  ...cardGroup,
  ...balanceGroup,
  ...profileGroup,
  ...eGamesGroup,
};

const listScreens = (group: Group): RootScreen[] =>
  (Object.keys(group) as CommonScreenName[]).map((name) => ({ name, ...routes[name] }));

/** All screens that can cover the bottom tabs. */
export const ScreensConst = {
  commonGroup: listScreens(commonGroup),
  cardGroup: listScreens(cardGroup),
  balanceGroup: listScreens(balanceGroup),
  profileGroup: listScreens(profileGroup),
  eGamesGroup: listScreens(eGamesGroup),
};
