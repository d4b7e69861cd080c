/** What the header of an event's screen shows. */
export const EEventTabs = {
  /** The statistics of an event that hasn't begun, and of a running one. */
  Line: 'line',
  Live: 'live',
  Comment: 'comment',
  LiveTracker: 'liveTracker',
  VideoBroadcast: 'videoBroadcast',
  Search: 'search',
  HeadToHead: 'headToHead',
} as const;
export type EEventTabs = (typeof EEventTabs)[keyof typeof EEventTabs];
