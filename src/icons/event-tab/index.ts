import { following } from '../following';

export const IconEventComment = following(16, 16, (rest) => rest.eventTab.IconEventComment);
export const IconEventH2H = following(24, 24, (rest) => rest.eventTab.IconEventH2H);
export const IconEventLiveTracker = following(24, 24, (rest) => rest.eventTab.IconEventLiveTracker);
export const IconEventStatistics = following(22, 16, (rest) => rest.eventTab.IconEventStatistics);
export const IconEventVideoBroadcast = following(24, 24, (rest) => rest.eventTab.IconEventVideoBroadcast);
