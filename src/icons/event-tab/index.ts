import { deferredIcon } from '../deferred-icon';

export const IconEventComment = deferredIcon(16, 16, (icons) => icons.eventTab.IconEventComment);
export const IconEventH2H = deferredIcon(24, 24, (icons) => icons.eventTab.IconEventH2H);
export const IconEventLiveTracker = deferredIcon(24, 24, (icons) => icons.eventTab.IconEventLiveTracker);
export const IconEventStatistics = deferredIcon(22, 16, (icons) => icons.eventTab.IconEventStatistics);
export const IconEventVideoBroadcast = deferredIcon(
  24,
  24,
  (icons) => icons.eventTab.IconEventVideoBroadcast,
);
