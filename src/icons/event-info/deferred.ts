import { whenDrawn } from '../frame';
import * as IconEventH2HModule from './IconEventH2H';
import * as IconEventInfoModule from './IconEventInfo';
import * as IconEventStatModule from './IconEventStat';
import * as IconEventStreamModule from './IconEventStream';
import * as IconEventTableModule from './IconEventTable';

export const IconEventH2H = whenDrawn(() => IconEventH2HModule.IconEventH2H);
export const IconEventInfo = whenDrawn(() => IconEventInfoModule.IconEventInfo);
export const IconEventStat = whenDrawn(() => IconEventStatModule.IconEventStat);
export const IconEventStream = whenDrawn(() => IconEventStreamModule.IconEventStream);
export const IconEventTable = whenDrawn(() => IconEventTableModule.IconEventTable);
