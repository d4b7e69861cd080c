export { AlertComponent, EAlertComponentType, EIconType } from './AlertComponent';
export { NoDataComponent } from './NoDataComponent';
export { SettingItem, SettingItems, type SettingRow } from './SettingItem';
export { SettingIcon, SettingsCard } from './SettingsCard';
export { EResultType, TagResult } from './TagResult';
export { useScrollRef } from './useScrollRef';
