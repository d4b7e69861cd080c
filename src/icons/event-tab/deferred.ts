import { whenDrawn } from '../frame';
import * as IconEventCommentModule from './IconEventComment';
import * as IconEventH2HModule from './IconEventH2H';
import * as IconEventLiveTrackerModule from './IconEventLiveTracker';
import * as IconEventStatisticsModule from './IconEventStatistics';
import * as IconEventVideoBroadcastModule from './IconEventVideoBroadcast';

export const IconEventComment = whenDrawn(() => IconEventCommentModule.IconEventComment);
export const IconEventH2H = whenDrawn(() => IconEventH2HModule.IconEventH2H);
export const IconEventLiveTracker = whenDrawn(() => IconEventLiveTrackerModule.IconEventLiveTracker);
export const IconEventStatistics = whenDrawn(() => IconEventStatisticsModule.IconEventStatistics);
export const IconEventVideoBroadcast = whenDrawn(() => IconEventVideoBroadcastModule.IconEventVideoBroadcast);
