export { IconEventComment } from './IconEventComment';
export { IconEventH2H } from './IconEventH2H';
export { IconEventLiveTracker } from './IconEventLiveTracker';
export { IconEventStatistics } from './IconEventStatistics';
export { IconEventVideoBroadcast } from './IconEventVideoBroadcast';
