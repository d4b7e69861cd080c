export const EVENT_STATISTICS_POLLING_INTERVAL = 2000;

/** The scroll distance over which the header collapses. */
export const EVENT_STATISTIC_INTERPOLATES = 160;
/**
 * The scroll distance over which the divider below the row of market groups appears: `live` for live matches, `line`
 * for upcoming ones.
 */
export const EVENT_BANNERS_INTERPOLATES_INPUT = { line: 75, live: 65 };

/** The layouts of the statistics banner: `table` is for sports that are played in sets. */
export type StatisticsLayout = 'default' | 'table';

/**
 * The height of the expanded statistics banner, without parts of variable height, such as the text "Extra time is
 * possible". The app measures these parts and adds their height.
 */
export const EXPANDED_HEIGHT = { default: 130, table: 90 } satisfies Record<StatisticsLayout, number>;
export const SHORTEN_HEIGHT = { default: 120, table: 52 } satisfies Record<StatisticsLayout, number>;
/** The statistics banner collapses more slowly than the list of markets scrolls, by this factor. */
export const DECELERATION_FACTOR = { default: 1.5, table: 2 } satisfies Record<StatisticsLayout, number>;
export const DEFAULT_STATISTIC_BOTTOM_SPACING = 24;

/** The height of the row with the competitors' names when the header is collapsed. */
export const EventStatisticsCompetitorNameDefaultHeight = 17;
export const MATCH_PHASE_HEIGHT = 14;
export const MATCH_PHASE_MARGIN_BOTTOM = 8;
