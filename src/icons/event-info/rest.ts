import { later } from '../frame';
import * as IconEventH2HModule from './IconEventH2H';
import * as IconEventInfoModule from './IconEventInfo';
import * as IconEventStatModule from './IconEventStat';
import * as IconEventStreamModule from './IconEventStream';
import * as IconEventTableModule from './IconEventTable';

export const IconEventH2H = later(() => IconEventH2HModule.IconEventH2H);
export const IconEventInfo = later(() => IconEventInfoModule.IconEventInfo);
export const IconEventStat = later(() => IconEventStatModule.IconEventStat);
export const IconEventStream = later(() => IconEventStreamModule.IconEventStream);
export const IconEventTable = later(() => IconEventTableModule.IconEventTable);
