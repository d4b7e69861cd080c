import { following } from '../following';
import { later } from '../frame';
import * as IconAlertStatusModule from './IconAlertStatus';
import * as IconWrenchStatusModule from './IconWrenchStatus';

export const IconAlertStatus = later(() => IconAlertStatusModule.IconAlertStatus);
export const IconWrenchStatus = later(() => IconWrenchStatusModule.IconWrenchStatus);
export const IconArrowUpStatus = following(28, 28, (rest) => rest.status.IconArrowUpStatus);
export const IconCheckStatus = following(28, 28, (rest) => rest.status.IconCheckStatus);
export const IconCloseStatus = following(28, 28, (rest) => rest.status.IconCloseStatus);
export const IconHeartStatus = following(28, 28, (rest) => rest.status.IconHeartStatus);
