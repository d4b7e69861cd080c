import { following } from '../following';

export const IconEventH2H = following(24, 24, (rest) => rest.eventInfo.IconEventH2H);
export const IconEventInfo = following(12, 12, (rest) => rest.eventInfo.IconEventInfo);
export const IconEventStat = following(24, 24, (rest) => rest.eventInfo.IconEventStat);
export const IconEventStream = following(24, 24, (rest) => rest.eventInfo.IconEventStream);
export const IconEventTable = following(24, 24, (rest) => rest.eventInfo.IconEventTable);
