export { IconEventH2H } from './IconEventH2H';
export { IconEventInfo } from './IconEventInfo';
export { IconEventStat } from './IconEventStat';
export { IconEventStream } from './IconEventStream';
export { IconEventTable } from './IconEventTable';
