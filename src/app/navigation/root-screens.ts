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

const TypeformScreen = later(() => import('@/app/deferred'), 'TypeformScreen');

// No animation in browsers, where the page's splash screen still covers the first screen.
const firstScreenOptions: StackNavigationOptions = pageSplash ? { animation: 'none' } : slideFromBottom;

const commonGroup = {
  Boot: { component: BootScreen },
  Main: { component: MainScreen, options: firstScreenOptions },
  CodePass: {
    component: CodePassScreen,
    options: { presentation: StackPresentation.Modal, headerShown: false, ...firstScreenOptions },
  },
  StoriesPlayer: { component: StoriesPlayerScreen },
} satisfies Group;

const cardGroup = {
  CodePassSettings: { component: CodePassScreen },
  BasketModal: { component: BasketScreen, options: { headerShown: false } },
  Authorization: { component: AuthorizationScreen },
  Unauthorized: { component: UnauthorizedScreen },
  Typeform: { component: TypeformScreen },
} satisfies Group;

const balanceGroup = {
  BalanceHistory: { component: BalanceHistoryScreen },
  Balance: { component: BalanceScreen },
  ChooseMethod: { component: ChooseMethodScreen },
  PaymentForm: { component: PaymentFormScreen },
  PaymentError: { component: PaymentErrorScreen },
  WithdrawMethod: { component: WithdrawMethodScreen },
  Amount: { component: AmountScreen },
  DepositCrypto: { component: DepositCryptoScreen },
  OtpCode: { component: OtpCodeScreen },
  PaymentMethod: { component: PaymentMethodScreen },
} satisfies Group;

const profileGroup = {
  BasketSettings: { component: BasketSettingsScreen },
  QuickBetDescription: { component: QuickBetDescriptionScreen },
  Profile: { component: ProfileScreen },
  Settings: { component: SettingsScreen },
  LanguageChange: { component: LanguageChangeScreen },
  PersonalData: { component: PersonalDataScreen },
  Safety: { component: SafetyScreen },
  Notifications: { component: NotificationsScreen },
  Promotions: { component: PromotionsScreen },
  PromotionsAndBonuses: { component: PromotionsAndBonusesScreen },
  Promotion: { component: PromotionScreen },
  BonusCoupons: { component: BonusCouponsScreen },
  Freebets: { component: FreebetsScreen },
  About: { component: AboutScreen },
  FAQ: { component: FAQScreen },
  LiveChat: { component: LiveChatScreen },
  RefundPolicy: { component: RefundPolicyScreen },
  Statistics: { component: StatisticsScreen },
  Results: { component: ResultsScreen },
  ChangePassword: { component: ChangePasswordScreen },
  EnableBiometric: { component: EnableBiometricScreen },
  Verification: { component: VerificationScreen },
  VerificationConfirmation: { component: VerificationConfirmationScreen },
  SelectControlQuestion: { component: SelectControlQuestionScreen },
  RateAppThanks: { component: RateAppThanksScreen },
} satisfies Group;

const eGamesGroup = {
  BetGames: { component: BetGamesScreen },
  LiveGames: { component: LiveGamesScreen },
  SportGames: { component: SportGamesScreen },
  TurboGames: { component: TurboGamesScreen },
  TwainSport: { component: TwainGamesScreen },
  TurboGamesGame: { component: TurboGamesGame },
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
