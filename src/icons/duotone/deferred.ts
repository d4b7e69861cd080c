import { whenDrawn } from '../frame';
import * as IconAlertDuotoneModule from './IconAlertDuotone';
import * as IconBalanceMethodsDuotoneModule from './IconBalanceMethodsDuotone';
import * as IconBankMethodsDuotoneModule from './IconBankMethodsDuotone';
import * as IconCardDuotoneModule from './IconCardDuotone';
import * as IconCheckDuotoneModule from './IconCheckDuotone';
import * as IconCopyDuotoneModule from './IconCopyDuotone';
import * as IconCryptoCurrencyDuotoneModule from './IconCryptoCurrencyDuotone';
import * as IconDateDuotoneModule from './IconDateDuotone';
import * as IconFavouriteDuotoneModule from './IconFavouriteDuotone';
import * as IconInfoDuotoneModule from './IconInfoDuotone';
import * as IconLockDuotoneModule from './IconLockDuotone';
import * as IconNotificationsDuotoneModule from './IconNotificationsDuotone';
import * as IconNotificationsNewDuotoneModule from './IconNotificationsNewDuotone';
import * as IconPhoneDuotoneModule from './IconPhoneDuotone';
import * as IconSettingsDuotoneModule from './IconSettingsDuotone';
import * as IconShareDuotoneModule from './IconShareDuotone';
import * as IconSmartphoneDuotoneModule from './IconSmartphoneDuotone';
import * as IconSupportDuotoneModule from './IconSupportDuotone';
import * as IconTimeDuotoneModule from './IconTimeDuotone';

export const IconAlertDuotone = whenDrawn(() => IconAlertDuotoneModule.IconAlertDuotone);
export const IconBalanceMethodsDuotone = whenDrawn(
  () => IconBalanceMethodsDuotoneModule.IconBalanceMethodsDuotone,
);
export const IconBankMethodsDuotone = whenDrawn(() => IconBankMethodsDuotoneModule.IconBankMethodsDuotone);
export const IconCardDuotone = whenDrawn(() => IconCardDuotoneModule.IconCardDuotone);
export const IconCheckDuotone = whenDrawn(() => IconCheckDuotoneModule.IconCheckDuotone);
export const IconCopyDuotone = whenDrawn(() => IconCopyDuotoneModule.IconCopyDuotone);
export const IconCryptoCurrencyDuotone = whenDrawn(
  () => IconCryptoCurrencyDuotoneModule.IconCryptoCurrencyDuotone,
);
export const IconDateDuotone = whenDrawn(() => IconDateDuotoneModule.IconDateDuotone);
export const IconFavouriteDuotone = whenDrawn(() => IconFavouriteDuotoneModule.IconFavouriteDuotone);
export const IconInfoDuotone = whenDrawn(() => IconInfoDuotoneModule.IconInfoDuotone);
export const IconLockDuotone = whenDrawn(() => IconLockDuotoneModule.IconLockDuotone);
export const IconNotificationsDuotone = whenDrawn(
  () => IconNotificationsDuotoneModule.IconNotificationsDuotone,
);
export const IconNotificationsNewDuotone = whenDrawn(
  () => IconNotificationsNewDuotoneModule.IconNotificationsNewDuotone,
);
export const IconPhoneDuotone = whenDrawn(() => IconPhoneDuotoneModule.IconPhoneDuotone);
export const IconSettingsDuotone = whenDrawn(() => IconSettingsDuotoneModule.IconSettingsDuotone);
export const IconShareDuotone = whenDrawn(() => IconShareDuotoneModule.IconShareDuotone);
export const IconSmartphoneDuotone = whenDrawn(() => IconSmartphoneDuotoneModule.IconSmartphoneDuotone);
export const IconSupportDuotone = whenDrawn(() => IconSupportDuotoneModule.IconSupportDuotone);
export const IconTimeDuotone = whenDrawn(() => IconTimeDuotoneModule.IconTimeDuotone);
