import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { BootScreen } from '@/app/boot/BootScreen';
import type { CommonScreenName } from '@/core/navigation';
import { pageSplash } from '@/platform/page-splash';
import { later } from '@/ui/later';
import {
  AuthorizationScreen,
  ChangePasswordScreen,
  CodePassScreen,
  EnableBiometricScreen,
  SelectControlQuestionScreen,
  UnauthorizedScreen,
  VerificationConfirmationScreen,
  VerificationScreen,
} from './account-screens';
import { BasketScreen, BasketSettingsScreen, QuickBetDescriptionScreen } from './bet-slip-screens';
import {
  BetGamesScreen,
  LiveGamesScreen,
  SportGamesScreen,
  TurboGamesGame,
  TurboGamesScreen,
  TwainGamesScreen,
} from './game-screens';
import { RateAppThanksScreen } from './later-screens';
import {
  AmountScreen,
  BalanceHistoryScreen,
  BalanceScreen,
  ChooseMethodScreen,
  DepositCryptoScreen,
  OtpCodeScreen,
  PaymentErrorScreen,
  PaymentFormScreen,
  PaymentMethodScreen,
  WithdrawMethodScreen,
} from './payment-screens';
import {
  AboutScreen,
  BonusCouponsScreen,
  FAQScreen,
  FreebetsScreen,
  LanguageChangeScreen,
  LiveChatScreen,
  NotificationsScreen,
  PersonalDataScreen,
  ProfileScreen,
  PromotionScreen,
  PromotionsAndBonusesScreen,
  PromotionsScreen,
  RefundPolicyScreen,
  SafetyScreen,
  SettingsScreen,
  StatisticsScreen,
  StoriesPlayerScreen,
} from './profile-screens';
import { ResultsScreen } from './result-screens';
import { modalCardOptions, modalOptions, StackPresentation, slideFromBottom } from './screen-options';
import { MainScreen } from './tabs/MainScreen';

export interface RootScreen {
  name: CommonScreenName;
  component: ComponentType<StackScreenProps<ParamListBase>> | ComponentType;
  options?: StackNavigationOptions;
}

const TypeformScreen = later(() => import('@/app/deferred'), 'TypeformScreen');

// No animation in browsers, where the page's splash screen still covers the first screen.
const firstScreenOptions: StackNavigationOptions = pageSplash ? { animation: 'none' } : slideFromBottom;

const commonGroup: RootScreen[] = [
  { name: 'Boot', component: BootScreen },
  { name: 'Main', component: MainScreen, options: firstScreenOptions },
  {
    name: 'CodePass',
    component: CodePassScreen,
    options: { presentation: StackPresentation.Modal, headerShown: false, ...firstScreenOptions },
  },
  { name: 'StoriesPlayer', component: StoriesPlayerScreen },
  { name: 'CodePassSettings', component: CodePassScreen, options: modalCardOptions },
  { name: 'BasketModal', component: BasketScreen, options: { ...modalOptions, headerShown: false } },
  { name: 'Authorization', component: AuthorizationScreen, options: modalCardOptions },
  { name: 'Unauthorized', component: UnauthorizedScreen, options: modalCardOptions },
  { name: 'Typeform', component: TypeformScreen, options: modalCardOptions },
];

const balanceGroup: RootScreen[] = [
  { name: 'BalanceHistory', component: BalanceHistoryScreen },
  { name: 'Balance', component: BalanceScreen },
  { name: 'ChooseMethod', component: ChooseMethodScreen },
  { name: 'PaymentForm', component: PaymentFormScreen },
  { name: 'PaymentError', component: PaymentErrorScreen },
  { name: 'WithdrawMethod', component: WithdrawMethodScreen },
  { name: 'Amount', component: AmountScreen },
  { name: 'DepositCrypto', component: DepositCryptoScreen },
  { name: 'OtpCode', component: OtpCodeScreen },
  { name: 'PaymentMethod', component: PaymentMethodScreen },
];

const profileGroup: RootScreen[] = [
  { name: 'BasketSettings', component: BasketSettingsScreen },
  { name: 'QuickBetDescription', component: QuickBetDescriptionScreen },
  { name: 'Profile', component: ProfileScreen },
  { name: 'Settings', component: SettingsScreen },
  { name: 'LanguageChange', component: LanguageChangeScreen },
  { name: 'PersonalData', component: PersonalDataScreen },
  { name: 'Safety', component: SafetyScreen },
  { name: 'Notifications', component: NotificationsScreen },
  { name: 'Promotions', component: PromotionsScreen },
  { name: 'PromotionsAndBonuses', component: PromotionsAndBonusesScreen },
  { name: 'Promotion', component: PromotionScreen },
  { name: 'BonusCoupons', component: BonusCouponsScreen },
  { name: 'Freebets', component: FreebetsScreen },
  { name: 'About', component: AboutScreen },
  { name: 'FAQ', component: FAQScreen },
  { name: 'LiveChat', component: LiveChatScreen },
  { name: 'RefundPolicy', component: RefundPolicyScreen },
  { name: 'Statistics', component: StatisticsScreen },
  { name: 'Results', component: ResultsScreen },
  { name: 'ChangePassword', component: ChangePasswordScreen },
  { name: 'EnableBiometric', component: EnableBiometricScreen },
  { name: 'Verification', component: VerificationScreen },
  { name: 'VerificationConfirmation', component: VerificationConfirmationScreen },
  { name: 'SelectControlQuestion', component: SelectControlQuestionScreen },
  { name: 'RateAppThanks', component: RateAppThanksScreen },
];

const eGamesGroup: RootScreen[] = [
  { name: 'BetGames', component: BetGamesScreen },
  { name: 'LiveGames', component: LiveGamesScreen },
  { name: 'SportGames', component: SportGamesScreen },
  { name: 'TurboGames', component: TurboGamesScreen },
  { name: 'TwainSport', component: TwainGamesScreen },
  { name: 'TurboGamesGame', component: TurboGamesGame },
];

/** All screens of the root navigator. Screens of a group share their presentation. */
export const ScreensConst = { commonGroup, balanceGroup, profileGroup, eGamesGroup };
