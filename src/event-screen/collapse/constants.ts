/** In milliseconds. */
export const EVENT_STATISTICS_POLLING_INTERVAL = 2000;

// Distances are points of scrolling, heights points.

/** Over which the header and the pieces of its banners fold. */
export const EVENT_STATISTIC_INTERPOLATES = 160;
/** Over which the row of market groups gets its divider. */
export const EVENT_BANNERS_INTERPOLATES_INPUT = { line: 75, live: 65 };

/** Two layouts of the statistics banner: the common one, and the table of sports played in sets. */
export type StatisticsLayout = 'default' | 'table';

/** What is added to the parts that are measured. */
export const EXPANDED_HEIGHT = { default: 130, table: 90 } satisfies Record<StatisticsLayout, number>;
export const SHORTEN_HEIGHT = { default: 120, table: 52 } satisfies Record<StatisticsLayout, number>;
/** The banner as a whole folds slower than the list scrolls. */
export const DECELERATION_FACTOR = { default: 1.5, table: 2 } satisfies Record<StatisticsLayout, number>;
export const DEFAULT_STATISTIC_BOTTOM_SPACING = 24;

/** Of the row of names when folded, which `EXPANDED_HEIGHT` contains. */
export const EventStatisticsCompetitorNameDefaultHeight = 17;
export const MATCH_PHASE_HEIGHT = 14;
export const MATCH_PHASE_MARGIN_BOTTOM = 8;
