import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { RateAppThanksScreen } from '@/account/surveys/RateAppThanksScreen';
import { TypeformScreen } from '@/account/surveys/TypeformScreen';
import { BootScreen } from '@/app/boot/BootScreen';
import { loadLock } from '@/app/boot/load-lock';
import type { CommonScreenName } from '@/core/navigation';
import { pageSplash } from '@/platform/page-splash';
import { ComingScreen } from './ComingScreen';
import { lazyScreen } from './lazy-screen';
import { modalCardOptions, modalOptions, StackPresentation, slideFromBottom } from './screen-options';
import { MainScreen } from './tabs/MainScreen';

export interface RootScreen {
  name: CommonScreenName;
  component: ComponentType<StackScreenProps<ParamListBase>> | ComponentType;
  options?: StackNavigationOptions;
}

const CodePassScreen = lazyScreen(loadLock);
const AuthorizationScreen = lazyScreen(
  async () => (await import('@/account/authorization/AuthorizationPage')).AuthorizationPage,
);
const UnauthorizedScreen = lazyScreen(
  async () => (await import('@/account/unauthorized/UnauthorizedScreen')).UnauthorizedScreen,
);

// A page's splash covers the arrival of the first screen.
const firstScreenOptions: StackNavigationOptions = pageSplash ? { animation: 'none' } : slideFromBottom;

const coming = (...names: CommonScreenName[]): RootScreen[] =>
  names.map((name) => ({ name, component: ComingScreen }));

const commonGroup: RootScreen[] = [
  { name: 'Boot', component: BootScreen },
  { name: 'Main', component: MainScreen, options: firstScreenOptions },
  {
    name: 'CodePass',
    component: CodePassScreen,
    options: { presentation: StackPresentation.Modal, headerShown: false, ...firstScreenOptions },
  },
  { name: 'StoriesPlayer', component: ComingScreen },
  { name: 'CodePassSettings', component: CodePassScreen, options: modalCardOptions },
  { name: 'BasketModal', component: ComingScreen, options: { ...modalOptions, headerShown: false } },
  { name: 'Authorization', component: AuthorizationScreen, options: modalCardOptions },
  { name: 'Unauthorized', component: UnauthorizedScreen, options: modalCardOptions },
  { name: 'Typeform', component: TypeformScreen, options: modalCardOptions },
];

const balanceGroup = coming(
  'BalanceHistory',
  'Balance',
  'ChooseMethod',
  'WithdrawMethod',
  'Amount',
  'DepositCrypto',
  'PaymentForm',
  'PaymentMethod',
  'OtpCode',
  'PaymentError',
);

const profileGroup: RootScreen[] = [
  ...coming(
    'Profile',
    'About',
    'FAQ',
    'Settings',
    'PersonalData',
    'Safety',
    'Promotions',
    'LanguageChange',
    'QuickBetDescription',
    'ChangePassword',
    'LiveChat',
    'RefundPolicy',
    'Notifications',
    'PromotionsAndBonuses',
    'Promotion',
    'Freebets',
    'BasketSettings',
    'BonusCoupons',
    'Verification',
    'VerificationConfirmation',
    'SelectControlQuestion',
    'Statistics',
    'Results',
  ),
  {
    name: 'EnableBiometric',
    component: lazyScreen(
      async () => (await import('@/account/pin/EnableBiometricScreen')).EnableBiometricScreen,
    ),
  },
  { name: 'RateAppThanks', component: RateAppThanksScreen },
];

const eGamesGroup = coming(
  'BetGames',
  'LiveGames',
  'SportGames',
  'TurboGames',
  'TwainSport',
  'TurboGamesGame',
);

/** Every screen of the root stack, in the groups that share their presentation. */
export const ScreensConst = { commonGroup, balanceGroup, profileGroup, eGamesGroup };
