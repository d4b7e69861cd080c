// Imports nothing: modules read the flags while they load.

export const FEATURE_FLAGS = {
  MAIN_PAGE_SSE_ENABLED: true,
  GENERIC_SPORT_ENABLED: true,
  SHARE_EVENT: true,
  BROADCAST_AVAILABILITY_ENABLED: true,
  NEW_BET_HISTORY: false,
  CASHOUT: false,
  BROADCAST_ENABLED: true,
  FAVORITE_EVENTS_ENABLED: true,
  NEW_SPORT_ICONS: true,
  FAVORITE_MARKET_GROUPS: false,
  SSE_PROBABILITIES_UPDATE_OPTIMIZED: true,
  COMPUTE_PROBS_OPTIMIZATION: true,
  EVENT_PAGE_OPTIMIZATION: true,
  QUICK_BET: false,
  BRANDED_SCREENSHOT: true,
  STORIES_ENABLED: false,
  PROFILE_APPEARANCE: true,
  PROFILE_MAIN: true,
  NAVIGATION_REWORK: true,
  GROUP_OF_MARKETS_FILTER_SCROLL: true,
  NEW_OUTCOMES_ENABLED: true,
  PROMOTIONS_AND_FREEBETS_BLOCK: false,
  NEW_OUTCOMES_STRUCT_ENABLED: true,
  FETCH_COMMON_DATA_NEW: true,
  EVENT_SSE_PROBS: false,
  NEW_RESULTS_ENDPOINT: false,
  NEW_COUNTERS_ENDPOINT: false,
  AUTOMATIC_THEME_UPDATE: false,
  BROADCAST_IFRAME_ENABLED: false,
};

/** The flags that code asks for by name. One that is missing in the table is off. */
export const EFeatureFlags = {
  VSPORT_ENABLED: 'VSPORT_ENABLED',
  CASHOUT_ENABLED: 'CASHOUT_ENABLED',
  GENERIC_SPORT_ENABLED: 'GENERIC_SPORT_ENABLED',
  FRIGG_ENABLED: 'FRIGG_ENABLED',
  PERFORMANCE_PLAT628: 'PERFORMANCE_PLAT628',
  BONUS_ON_EXPRESS_ENABLED: 'BONUS_ON_EXPRESS_ENABLED',
  LINKED_EVENTS_ENABLED: 'LINKED_EVENTS_ENABLED',
  BROADCAST_ENABLED: 'BROADCAST_ENABLED',
  LANDING_APP: 'LANDING_APP',
  VIRTUAL_GAMES_PROVIDER_ENABLED: 'VIRTUAL_GAMES_PROVIDER_ENABLED',
  SHOW_ALL_EVENT_PROBS: 'SHOW_ANY_EVENT_PROBS',
  ENTITY_TAGS_ENABLED: 'ENTITY_TAGS_ENABLED',
  BASKET_QUICK_BETS_ENABLED: 'BASKET_QUICK_BETS_ENABLED',
  BETS_AMOUNT_ENABLED: 'BETS_AMOUNT_ENABLED',
  SSE_PROBABILITIES_UPDATE_OPTIMIZED: 'SSE_PROBABILITIES_UPDATE_OPTIMIZED',
  DOWNLOAD_ANDROID_APP_BANNER_IN_HEADER_ENABLED: 'DOWNLOAD_ANDROID_APP_BANNER_IN_HEADER_ENABLED',
  SKIP_RESET_BASKET_STATE: 'SKIP_RESET_BASKET_STATE',
  METRICS_ENABLED: 'METRICS_ENABLED',
  FETCH_COMMON_DATA_NEW: 'FETCH_COMMON_DATA_NEW',
  COMPUTE_PROBS_OPTIMIZATION: 'COMPUTE_PROBS_OPTIMIZATION',
  SENTRY_PROFILING: 'SENTRY_PROFILING',
  GUEST_BASKET_ENABLED: 'GUEST_BASKET_ENABLED',
  NEW_CAPTCHA_ENABLED: 'NEW_CAPTCHA_ENABLED',
  NEW_BASKET_MODAL_ENABLED: 'NEW_BASKET_MODAL_ENABLED',
  NEW_COUNTERS_ENDPOINT: 'NEW_COUNTERS_ENDPOINT',
  NEW_RESULTS_ENDPOINT: 'NEW_RESULTS_ENDPOINT',
  NEW_OUTCOMES_ENABLED: 'NEW_OUTCOMES_ENABLED',
  NEW_EVENTS_ENDPOINT: 'NEW_EVENTS_ENDPOINT',
  NEW_TOURNAMENTS_ENDPOINT: 'NEW_TOURNAMENTS_ENDPOINT',
  NEW_OUTCOMES_STRUCT_ENABLED: 'NEW_OUTCOMES_STRUCT_ENABLED',
  BASKET_VALIDATION_IMPROVEMENTS: 'BASKET_VALIDATION_IMPROVEMENTS',
  BASKET_ERROR_HANDLE_IMPROVEMENTS: 'BASKET_ERROR_HANDLE_IMPROVEMENTS',
  NEW_SB_COMPETITORS_NAME_ENABLED: 'NEW_SB_COMPETITORS_NAME_ENABLED',
  EVENTS_EXCLUSION_ENABLED: 'EVENTS_EXCLUSION_ENABLED',
  ONLY_ORDINAR_ENABLED: 'ONLY_ORDINAR_ENABLED',
  COMPETITORS_CONSTRAINT_ENABLED: 'COMPETITORS_CONSTRAINT_ENABLED',
  IFRAME_BROADCAST_ENABLED: 'IFRAME_BROADCAST_ENABLED',
} as const;
export type EFeatureFlags = (typeof EFeatureFlags)[keyof typeof EFeatureFlags];

export type FeatureFlagName = keyof typeof FEATURE_FLAGS | EFeatureFlags;
export type FeatureFlags = Partial<Record<FeatureFlagName, boolean>>;

const known: string[] = [...new Set([...Object.keys(FEATURE_FLAGS), ...Object.values(EFeatureFlags)])].sort();

const readRows = (changes: string) =>
  changes
    .split(',')
    .map((row) => row.trim().split('='))
    .filter(([name]) => name);

/** The table with single rows changed, as in "CASHOUT,PROFILE_MAIN=off". */
export const changeFeatureFlags = (changes = ''): typeof FEATURE_FLAGS & FeatureFlags => ({
  ...FEATURE_FLAGS,
  ...Object.fromEntries(readRows(changes).map(([name, state]) => [name, state !== 'off'])),
});

/** What is wrong with such changes, for whoever wrote them; nothing if they can be made. */
export const findWrongFlags = (changes = '') => {
  const wrong = readRows(changes).filter(
    ([name = '', state = 'on']) => !known.includes(name) || !['on', 'off'].includes(state),
  );
  if (wrong.length === 0) return;
  const rows = wrong.map((row) => row.join('=')).join(', ');
  return `No such feature flags: ${rows}. Write them as in "CASHOUT,PROFILE_MAIN=off". Known are ${known.join(', ')}.`;
};

/** The table's value for the name, looked up exactly as written. */
export const getIsFeatureFlagEnabled = ({
  featureFlags,
  featureFlagName,
}: {
  featureFlags: FeatureFlags;
  featureFlagName: FeatureFlagName;
}) => featureFlags[featureFlagName] ?? false;
