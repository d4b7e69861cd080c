import { deferredIcon } from '../deferred-icon';

export const IconEventH2H = deferredIcon(24, 24, (icons) => icons.eventInfo.IconEventH2H);
export const IconEventInfo = deferredIcon(12, 12, (icons) => icons.eventInfo.IconEventInfo);
export const IconEventStat = deferredIcon(24, 24, (icons) => icons.eventInfo.IconEventStat);
export const IconEventStream = deferredIcon(24, 24, (icons) => icons.eventInfo.IconEventStream);
export const IconEventTable = deferredIcon(24, 24, (icons) => icons.eventInfo.IconEventTable);
