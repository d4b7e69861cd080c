/** The tabs in the header of an event's screen. */
export const EEventTabs = {
  /** `Line` shows the statistics of an event before its start, and `Live` those of a running event. */
  Line: 'line',
  Live: 'live',
  Comment: 'comment',
  LiveTracker: 'liveTracker',
  VideoBroadcast: 'videoBroadcast',
  Search: 'search',
  HeadToHead: 'headToHead',
} as const;
export type EEventTabs = (typeof EEventTabs)[keyof typeof EEventTabs];
