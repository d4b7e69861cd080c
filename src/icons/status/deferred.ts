import { whenDrawn } from '../frame';
import * as IconArrowUpStatusModule from './IconArrowUpStatus';
import * as IconCheckStatusModule from './IconCheckStatus';
import * as IconCloseStatusModule from './IconCloseStatus';
import * as IconHeartStatusModule from './IconHeartStatus';
import * as IconWrenchStatusModule from './IconWrenchStatus';

export const IconArrowUpStatus = whenDrawn(() => IconArrowUpStatusModule.IconArrowUpStatus);
export const IconCheckStatus = whenDrawn(() => IconCheckStatusModule.IconCheckStatus);
export const IconCloseStatus = whenDrawn(() => IconCloseStatusModule.IconCloseStatus);
export const IconHeartStatus = whenDrawn(() => IconHeartStatusModule.IconHeartStatus);
export const IconWrenchStatus = whenDrawn(() => IconWrenchStatusModule.IconWrenchStatus);
