// What the first screen doesn't draw is imported by its own file: SettingItem, SettingsCard, TagResult.
export { AlertComponent, EAlertComponentType, EIconType } from './AlertComponent';
export { FailedComponent } from './FailedComponent';
export { NoDataComponent } from './NoDataComponent';
export { useScrollRef } from './useScrollRef';
