import { deferredIcon } from '../deferred-icon';

export const IconAlertDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconAlertDuotone);
export const IconBalanceMethodsDuotone = deferredIcon(
  24,
  24,
  (icons) => icons.duotone.IconBalanceMethodsDuotone,
);
export const IconBankMethodsDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconBankMethodsDuotone);
export const IconCardDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconCardDuotone);
export const IconCheckDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconCheckDuotone);
export const IconCopyDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconCopyDuotone);
export const IconCryptoCurrencyDuotone = deferredIcon(
  24,
  24,
  (icons) => icons.duotone.IconCryptoCurrencyDuotone,
);
export const IconDateDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconDateDuotone);
export const IconFavouriteDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconFavouriteDuotone);
export const IconInfoDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconInfoDuotone);
export const IconLockDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconLockDuotone);
export const IconNotificationsDuotone = deferredIcon(
  24,
  24,
  (icons) => icons.duotone.IconNotificationsDuotone,
);
export const IconNotificationsNewDuotone = deferredIcon(
  24,
  24,
  (icons) => icons.duotone.IconNotificationsNewDuotone,
);
export const IconPhoneDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconPhoneDuotone);
export const IconSettingsDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconSettingsDuotone);
export const IconShareDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconShareDuotone);
export const IconSmartphoneDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconSmartphoneDuotone);
export const IconSupportDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconSupportDuotone);
export const IconTimeDuotone = deferredIcon(24, 24, (icons) => icons.duotone.IconTimeDuotone);
