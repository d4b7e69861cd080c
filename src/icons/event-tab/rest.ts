import { later } from '../frame';
import * as IconEventCommentModule from './IconEventComment';
import * as IconEventH2HModule from './IconEventH2H';
import * as IconEventLiveTrackerModule from './IconEventLiveTracker';
import * as IconEventStatisticsModule from './IconEventStatistics';
import * as IconEventVideoBroadcastModule from './IconEventVideoBroadcast';

export const IconEventComment = later(() => IconEventCommentModule.IconEventComment);
export const IconEventH2H = later(() => IconEventH2HModule.IconEventH2H);
export const IconEventLiveTracker = later(() => IconEventLiveTrackerModule.IconEventLiveTracker);
export const IconEventStatistics = later(() => IconEventStatisticsModule.IconEventStatistics);
export const IconEventVideoBroadcast = later(() => IconEventVideoBroadcastModule.IconEventVideoBroadcast);
