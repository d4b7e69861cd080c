export { AlertComponent, EAlertComponentType, EIconType } from './AlertComponent';
export { NoDataComponent } from './NoDataComponent';
export { useScrollRef } from './useScrollRef';
