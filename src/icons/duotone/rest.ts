import { later } from '../frame';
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

export const IconAlertDuotone = later(() => IconAlertDuotoneModule.IconAlertDuotone);
export const IconBalanceMethodsDuotone = later(
  () => IconBalanceMethodsDuotoneModule.IconBalanceMethodsDuotone,
);
export const IconBankMethodsDuotone = later(() => IconBankMethodsDuotoneModule.IconBankMethodsDuotone);
export const IconCardDuotone = later(() => IconCardDuotoneModule.IconCardDuotone);
export const IconCheckDuotone = later(() => IconCheckDuotoneModule.IconCheckDuotone);
export const IconCopyDuotone = later(() => IconCopyDuotoneModule.IconCopyDuotone);
export const IconCryptoCurrencyDuotone = later(
  () => IconCryptoCurrencyDuotoneModule.IconCryptoCurrencyDuotone,
);
export const IconDateDuotone = later(() => IconDateDuotoneModule.IconDateDuotone);
export const IconFavouriteDuotone = later(() => IconFavouriteDuotoneModule.IconFavouriteDuotone);
export const IconInfoDuotone = later(() => IconInfoDuotoneModule.IconInfoDuotone);
export const IconLockDuotone = later(() => IconLockDuotoneModule.IconLockDuotone);
export const IconNotificationsDuotone = later(() => IconNotificationsDuotoneModule.IconNotificationsDuotone);
export const IconNotificationsNewDuotone = later(
  () => IconNotificationsNewDuotoneModule.IconNotificationsNewDuotone,
);
export const IconPhoneDuotone = later(() => IconPhoneDuotoneModule.IconPhoneDuotone);
export const IconSettingsDuotone = later(() => IconSettingsDuotoneModule.IconSettingsDuotone);
export const IconShareDuotone = later(() => IconShareDuotoneModule.IconShareDuotone);
export const IconSmartphoneDuotone = later(() => IconSmartphoneDuotoneModule.IconSmartphoneDuotone);
export const IconSupportDuotone = later(() => IconSupportDuotoneModule.IconSupportDuotone);
export const IconTimeDuotone = later(() => IconTimeDuotoneModule.IconTimeDuotone);
