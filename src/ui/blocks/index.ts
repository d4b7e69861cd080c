// Components that the first screen doesn't need aren't exported here, so that they load later: SettingItem,
// SettingsCard, TagResult. Import them from their own files.
export { AlertComponent, EAlertComponentType, EIconType } from './AlertComponent';
export { FailedComponent } from './FailedComponent';
export { NoDataComponent } from './NoDataComponent';
export { useScrollRef } from './useScrollRef';
