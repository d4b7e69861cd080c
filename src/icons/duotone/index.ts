import { following } from '../following';

export const IconAlertDuotone = following(24, 24, (rest) => rest.duotone.IconAlertDuotone);
export const IconBalanceMethodsDuotone = following(24, 24, (rest) => rest.duotone.IconBalanceMethodsDuotone);
export const IconBankMethodsDuotone = following(24, 24, (rest) => rest.duotone.IconBankMethodsDuotone);
export const IconCardDuotone = following(24, 24, (rest) => rest.duotone.IconCardDuotone);
export const IconCheckDuotone = following(24, 24, (rest) => rest.duotone.IconCheckDuotone);
export const IconCopyDuotone = following(24, 24, (rest) => rest.duotone.IconCopyDuotone);
export const IconCryptoCurrencyDuotone = following(24, 24, (rest) => rest.duotone.IconCryptoCurrencyDuotone);
export const IconDateDuotone = following(24, 24, (rest) => rest.duotone.IconDateDuotone);
export const IconFavouriteDuotone = following(24, 24, (rest) => rest.duotone.IconFavouriteDuotone);
export const IconInfoDuotone = following(24, 24, (rest) => rest.duotone.IconInfoDuotone);
export const IconLockDuotone = following(24, 24, (rest) => rest.duotone.IconLockDuotone);
export const IconNotificationsDuotone = following(24, 24, (rest) => rest.duotone.IconNotificationsDuotone);
export const IconNotificationsNewDuotone = following(
  24,
  24,
  (rest) => rest.duotone.IconNotificationsNewDuotone,
);
export const IconPhoneDuotone = following(24, 24, (rest) => rest.duotone.IconPhoneDuotone);
export const IconSettingsDuotone = following(24, 24, (rest) => rest.duotone.IconSettingsDuotone);
export const IconShareDuotone = following(24, 24, (rest) => rest.duotone.IconShareDuotone);
export const IconSmartphoneDuotone = following(24, 24, (rest) => rest.duotone.IconSmartphoneDuotone);
export const IconSupportDuotone = following(24, 24, (rest) => rest.duotone.IconSupportDuotone);
export const IconTimeDuotone = following(24, 24, (rest) => rest.duotone.IconTimeDuotone);
