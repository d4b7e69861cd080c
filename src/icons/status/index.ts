import { later } from '../frame';
import * as IconAlertStatusModule from './IconAlertStatus';
import * as IconArrowUpStatusModule from './IconArrowUpStatus';
import * as IconCheckStatusModule from './IconCheckStatus';
import * as IconCloseStatusModule from './IconCloseStatus';
import * as IconHeartStatusModule from './IconHeartStatus';
import * as IconWrenchStatusModule from './IconWrenchStatus';

export const IconAlertStatus = later(() => IconAlertStatusModule.IconAlertStatus);
export const IconArrowUpStatus = later(() => IconArrowUpStatusModule.IconArrowUpStatus);
export const IconCheckStatus = later(() => IconCheckStatusModule.IconCheckStatus);
export const IconCloseStatus = later(() => IconCloseStatusModule.IconCloseStatus);
export const IconHeartStatus = later(() => IconHeartStatusModule.IconHeartStatus);
export const IconWrenchStatus = later(() => IconWrenchStatusModule.IconWrenchStatus);
