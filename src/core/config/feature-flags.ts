// Imports nothing: modules read the flags while they load.

/**
 * The built-in table. A flag that chooses between two generations of code tells which one it is when on, and which when
 * off. Both are kept where servers or users of both kinds are out there: a build turns them for its own.
 */
export const FEATURE_FLAGS = {
  MAIN_PAGE_SSE_ENABLED: true,
  /** On: the events of several sports count as those of their generic one, as "Cybersport". Off: each sport alone. */
  GENERIC_SPORT_ENABLED: true,
  SHARE_EVENT: true,
  /** The signs for films and trackers beside an event in lists. */
  BROADCAST_AVAILABILITY_ENABLED: true,
  /** On: `bets-history/sale-card`, which can sell bets. Off: `bets-history/card`, until sales are open to everybody. */
  NEW_BET_HISTORY: false,
  /** The sale of bets. It turns `NEW_BET_HISTORY` on with it. */
  CASHOUT: false,
  BROADCAST_ENABLED: true,
  FAVORITE_EVENTS_ENABLED: true,
  /** On: drawings of 24 points. Off: those of 16, for whom the new ones are too loud. */
  NEW_SPORT_ICONS: true,
  /** Stars at groups of markets. They can't be pressed yet. */
  FAVORITE_MARKET_GROUPS: false,
  /** Only where `NEW_OUTCOMES_STRUCT_ENABLED` is off: the stream's odds change single outcomes, not the whole event. */
  SSE_PROBABILITIES_UPDATE_OPTIMIZED: true,
  COMPUTE_PROBS_OPTIMIZATION: true,
  EVENT_PAGE_OPTIMIZATION: true,
  /** The switch for quick bets in the settings. */
  QUICK_BET: false,
  BRANDED_SCREENSHOT: true,
  /** On: stories above the home page. Off: banners. */
  STORIES_ENABLED: false,
  /** On: check marks and pictures for choices of the looks. Off: dots and frames, as `PROFILE_MAIN` off goes with. */
  PROFILE_APPEARANCE: true,
  /** On: the profile is a tab with a flat menu. Off: it opens from the top bar, in cards. */
  PROFILE_MAIN: true,
  /** On: headers with the title in the middle and the top bar of now. Off: those before. */
  NAVIGATION_REWORK: true,
  GROUP_OF_MARKETS_FILTER_SCROLL: true,
  /** Where `NEW_OUTCOMES_STRUCT_ENABLED` is off. On: outcomes by displayed market. Off: by the server's own markets. */
  NEW_OUTCOMES_ENABLED: true,
  PROMOTIONS_AND_FREEBETS_BLOCK: false,
  /** On: `sports-data/outcomes/diff`, one changed odd at a time. Off: `outcomes/older`, which computes all anew. */
  NEW_OUTCOMES_STRUCT_ENABLED: true,
  /** On: reference lists come and are asked for again one by one. Off: all or none, as older servers want it. */
  FETCH_COMMON_DATA_NEW: true,
  /** On: an open event's odds come by its stream. Off: by polls, which every server can answer. */
  EVENT_SSE_PROBS: false,
  /** On: `results/day-in-pages`. Off: `results/whole-day`, in one answer. Servers have the one or the other endpoint. */
  NEW_RESULTS_ENDPOINT: false,
  /** On: one request counts events for any filter. Off: one each for live and line, where a server has no other. */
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
  /** An accumulator is sent with the bonus on its odds. */
  BONUS_ON_EXPRESS_ENABLED: 'BONUS_ON_EXPRESS_ENABLED',
  /**
   * On: an event brings the events that belong to it to whoever asks `withLinkedEvents`. No screen does, so that the
   * flag changes nothing by itself. Off: as servers want it that know of none.
   */
  LINKED_EVENTS_ENABLED: 'LINKED_EVENTS_ENABLED',
  BROADCAST_ENABLED: 'BROADCAST_ENABLED',
  LANDING_APP: 'LANDING_APP',
  /** On: launch tokens come from a provider outside the app, which then asks for none. */
  VIRTUAL_GAMES_PROVIDER_ENABLED: 'VIRTUAL_GAMES_PROVIDER_ENABLED',
  SHOW_ALL_EVENT_PROBS: 'SHOW_ANY_EVENT_PROBS',
  /** On: top events are those with the server's tag. Off: those that say so themselves, as from servers without tags. */
  ENTITY_TAGS_ENABLED: 'ENTITY_TAGS_ENABLED',
  BASKET_QUICK_BETS_ENABLED: 'BASKET_QUICK_BETS_ENABLED',
  BETS_AMOUNT_ENABLED: 'BETS_AMOUNT_ENABLED',
  SSE_PROBABILITIES_UPDATE_OPTIMIZED: 'SSE_PROBABILITIES_UPDATE_OPTIMIZED',
  DOWNLOAD_ANDROID_APP_BANNER_IN_HEADER_ENABLED: 'DOWNLOAD_ANDROID_APP_BANNER_IN_HEADER_ENABLED',
  /** The slip stays filled after a bet. */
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
  /** On: events come in pages, by the second version of their address. Off: all at once, by the first. Servers have one. */
  NEW_EVENTS_ENDPOINT: 'NEW_EVENTS_ENDPOINT',
  /** The same for tournaments. */
  NEW_TOURNAMENTS_ENDPOINT: 'NEW_TOURNAMENTS_ENDPOINT',
  NEW_OUTCOMES_STRUCT_ENABLED: 'NEW_OUTCOMES_STRUCT_ENABLED',
  /** On: a typed 0 counts as nothing, and a limit of 0 as none. Off: any typed stake has to reach the smallest. */
  BASKET_VALIDATION_IMPROVEMENTS: 'BASKET_VALIDATION_IMPROVEMENTS',
  /** On: the first of a refusal's errors is told. Off: all of them. */
  BASKET_ERROR_HANDLE_IMPROVEMENTS: 'BASKET_ERROR_HANDLE_IMPROVEMENTS',
  /**
   * Events after `DATE_OF_SB_COMPETITORS_RENAME` call their teams by the newer names. The configuration has no such day
   * so far, so that the flag changes nothing by itself.
   */
  NEW_SB_COMPETITORS_NAME_ENABLED: 'NEW_SB_COMPETITORS_NAME_ENABLED',
  /**
   * An event that is closed to the user can't be bet on, for whoever asks whether it can. No screen does, so that the
   * flag changes nothing by itself.
   */
  EVENTS_EXCLUSION_ENABLED: 'EVENTS_EXCLUSION_ENABLED',
  /** The same for an event that takes single bets only, in a combined one. */
  ONLY_ORDINAR_ENABLED: 'ONLY_ORDINAR_ENABLED',
  /** The slip looks out for competitors that can't be combined. */
  COMPETITORS_CONSTRAINT_ENABLED: 'COMPETITORS_CONSTRAINT_ENABLED',
  IFRAME_BROADCAST_ENABLED: 'IFRAME_BROADCAST_ENABLED',
} as const;
export type EFeatureFlags = (typeof EFeatureFlags)[keyof typeof EFeatureFlags];

/** Names that servers' configurations carry, but that change nothing in the app by themselves. */
const idleFlags: string[] = [
  'LINKED_EVENTS_ENABLED',
  'NEW_SB_COMPETITORS_NAME_ENABLED',
  'EVENTS_EXCLUSION_ENABLED',
  'ONLY_ORDINAR_ENABLED',
  'MAIN_PAGE_SSE_ENABLED',
  'COMPUTE_PROBS_OPTIMIZATION',
  'EVENT_PAGE_OPTIMIZATION',
  'VSPORT_ENABLED',
  'CASHOUT_ENABLED',
  'FRIGG_ENABLED',
  'PERFORMANCE_PLAT628',
  'LANDING_APP',
  'SHOW_ANY_EVENT_PROBS',
  'BASKET_QUICK_BETS_ENABLED',
  'BETS_AMOUNT_ENABLED',
  'DOWNLOAD_ANDROID_APP_BANNER_IN_HEADER_ENABLED',
  'METRICS_ENABLED',
  'SENTRY_PROFILING',
  'GUEST_BASKET_ENABLED',
  'NEW_CAPTCHA_ENABLED',
  'NEW_BASKET_MODAL_ENABLED',
  'IFRAME_BROADCAST_ENABLED',
];

/** Only the newer cards have room for the button that sells a bet. */
const NEEDED_FOR_SALES = { NEW_BET_HISTORY: true };

export type FeatureFlagName = keyof typeof FEATURE_FLAGS | EFeatureFlags;
export type FeatureFlags = Partial<Record<FeatureFlagName, boolean>>;

const known: string[] = [...new Set([...Object.keys(FEATURE_FLAGS), ...Object.values(EFeatureFlags)])].sort();

const readRows = (changes: string) =>
  changes
    .split(',')
    .map((row) => row.trim().split('='))
    .filter(([name]) => name);

/** The table with single rows changed, as in "CASHOUT,PROFILE_MAIN=off". */
export const changeFeatureFlags = (changes = ''): typeof FEATURE_FLAGS & FeatureFlags => {
  const changed = Object.fromEntries(readRows(changes).map(([name, state]) => [name, state !== 'off']));
  return { ...FEATURE_FLAGS, ...(changed.CASHOUT && NEEDED_FOR_SALES), ...changed };
};

/** Those of the changes that change nothing by themselves, for whoever wrote them. */
export const findIdleFlags = (changes = '') =>
  readRows(changes).flatMap(([name = '']) => (idleFlags.includes(name) ? name : []));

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
