import { namesOf } from '@/core/utils/names-of';

/** The screens of the outermost navigator. "Main" contains the tabs, and the other screens cover them. */
export const CommonScreenName = namesOf(
  'Boot',
  'Main',
  'BasketModal',
  'Authorization',
  'Unauthorized',
  'Typeform',
  'Profile',
  'About',
  'FAQ',
  'Settings',
  'PersonalData',
  'Safety',
  'LanguageChange',
  'ChangePassword',
  'LiveChat',
  'Promotions',
  'Freebets',
  'BasketSettings',
  'RefundPolicy',
  'Notifications',
  'PromotionsAndBonuses',
  'Promotion',
  'BonusCoupons',
  'CodePass',
  'CodePassSettings',
  'EnableBiometric',
  'Verification',
  'VerificationConfirmation',
  'SelectControlQuestion',
  'RateAppThanks',
  'Statistics',
  'Results',
  'Balance',
  'BalanceHistory',
  'ChooseMethod',
  'PaymentMethod',
  'WithdrawMethod',
  'Amount',
  'DepositCrypto',
  'PaymentForm',
  'OtpCode',
  'PaymentError',
  'BetGames',
  'LiveGames',
  'SportGames',
  'TurboGames',
  'TurboGamesGame',
  'TwainSport',
  'QuickBetDescription',
  'StoriesPlayer',
);
export type CommonScreenName = keyof typeof CommonScreenName;

export const BottomMenuTabsScreenName = namesOf(
  'HomeTab',
  'SportTab',
  'BetsTab',
  'CasinoTab',
  'FastGamesTab',
  'AnalyticsTab',
  'ProfileTab',
);
export type BottomMenuTabsScreenName = keyof typeof BottomMenuTabsScreenName;

export const HomeNavigatorScreenName = namesOf(
  'Home',
  'Favorite',
  'Search',
  'Feedback',
  'Casino',
  'Storybook',
  'HomeLineEvent',
  'HomeLiveEvent',
  'HomeLineEventsList',
  'RateAppThanks',
);
export type HomeNavigatorScreenName = keyof typeof HomeNavigatorScreenName;

/** The screens of the sport tab. "SportMenus" contains the lists of live, upcoming and favourite matches. */
export const SportTabScreenName = namesOf(
  'SportMenus',
  'LineEventsList',
  'LineEvent',
  'LiveEvent',
  'Head2Head',
  'SportLine',
  'SportLive',
  'SportFavorite',
);
export type SportTabScreenName = keyof typeof SportTabScreenName;

/** The screens that show a single match. */
export const EVENT_ROUTES: readonly string[] = [
  SportTabScreenName.LineEvent,
  SportTabScreenName.LiveEvent,
  HomeNavigatorScreenName.HomeLineEvent,
  HomeNavigatorScreenName.HomeLiveEvent,
];

export const SPORT_NAVIGATOR_CONST = {
  /** The tabs in the header of the sport page. */
  tabs: [
    { routeName: SportTabScreenName.SportLive, tabProps: { el: { id: 'live', translationLabel: 'live' } } },
    { routeName: SportTabScreenName.SportLine, tabProps: { el: { id: 'line', translationLabel: 'line' } } },
    {
      routeName: SportTabScreenName.SportFavorite,
      tabProps: { el: { id: 'favorite', translationLabel: 'favorite' } },
    },
  ],
} as const;
