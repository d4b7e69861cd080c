import { deferredIcon } from '../deferred-icon';
import { whenDrawn } from '../frame';
import * as IconAlertStatusModule from './IconAlertStatus';

export const IconAlertStatus = whenDrawn(() => IconAlertStatusModule.IconAlertStatus);
export const IconArrowUpStatus = deferredIcon(28, 28, (icons) => icons.status.IconArrowUpStatus);
export const IconCheckStatus = deferredIcon(28, 28, (icons) => icons.status.IconCheckStatus);
export const IconCloseStatus = deferredIcon(28, 28, (icons) => icons.status.IconCloseStatus);
export const IconHeartStatus = deferredIcon(28, 28, (icons) => icons.status.IconHeartStatus);
export const IconWrenchStatus = deferredIcon(28, 28, (icons) => icons.status.IconWrenchStatus);
