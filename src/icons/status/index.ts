export { IconAlertStatus } from './IconAlertStatus';
export { IconArrowUpStatus } from './IconArrowUpStatus';
export { IconCheckStatus } from './IconCheckStatus';
export { IconCloseStatus } from './IconCloseStatus';
export { IconHeartStatus } from './IconHeartStatus';
export { IconWrenchStatus } from './IconWrenchStatus';
