import { later } from '../frame';
import * as IconArrowUpStatusModule from './IconArrowUpStatus';
import * as IconCheckStatusModule from './IconCheckStatus';
import * as IconCloseStatusModule from './IconCloseStatus';
import * as IconHeartStatusModule from './IconHeartStatus';

export const IconArrowUpStatus = later(() => IconArrowUpStatusModule.IconArrowUpStatus);
export const IconCheckStatus = later(() => IconCheckStatusModule.IconCheckStatus);
export const IconCloseStatus = later(() => IconCloseStatusModule.IconCloseStatus);
export const IconHeartStatus = later(() => IconHeartStatusModule.IconHeartStatus);
