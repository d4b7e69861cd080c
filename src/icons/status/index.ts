import { following } from '../following';
import { whenDrawn } from '../frame';
import * as IconAlertStatusModule from './IconAlertStatus';
import * as IconWrenchStatusModule from './IconWrenchStatus';

export const IconAlertStatus = whenDrawn(() => IconAlertStatusModule.IconAlertStatus);
export const IconWrenchStatus = whenDrawn(() => IconWrenchStatusModule.IconWrenchStatus);
export const IconArrowUpStatus = following(28, 28, (rest) => rest.status.IconArrowUpStatus);
export const IconCheckStatus = following(28, 28, (rest) => rest.status.IconCheckStatus);
export const IconCloseStatus = following(28, 28, (rest) => rest.status.IconCloseStatus);
export const IconHeartStatus = following(28, 28, (rest) => rest.status.IconHeartStatus);
