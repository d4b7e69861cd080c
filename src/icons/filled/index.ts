import { deferredIcon } from '../deferred-icon';

export const IconAlertTriangleFilled = deferredIcon(24, 24, (icons) => icons.filled.IconAlertTriangleFilled);
export const IconArrowDownFilled = deferredIcon(24, 24, (icons) => icons.filled.IconArrowDownFilled);
export const IconArrowUpFilled = deferredIcon(24, 24, (icons) => icons.filled.IconArrowUpFilled);
export const IconBonusFilled = deferredIcon(16, 16, (icons) => icons.filled.IconBonusFilled);
export const IconCheckFilled = deferredIcon(24, 24, (icons) => icons.filled.IconCheckFilled);
export const IconCircleArrowRightFilled = deferredIcon(
  24,
  24,
  (icons) => icons.filled.IconCircleArrowRightFilled,
);
export const IconCircleMinusFilled = deferredIcon(24, 24, (icons) => icons.filled.IconCircleMinusFilled);
export const IconCirclePlusFilled = deferredIcon(24, 24, (icons) => icons.filled.IconCirclePlusFilled);
export const IconCloseFilled = deferredIcon(24, 24, (icons) => icons.filled.IconCloseFilled);
export const IconCommentaryFilled = deferredIcon(24, 24, (icons) => icons.filled.IconCommentaryFilled);
export const IconEditFilled = deferredIcon(24, 24, (icons) => icons.filled.IconEditFilled);
export const IconEyeFilled = deferredIcon(24, 24, (icons) => icons.filled.IconEyeFilled);
export const IconEyeSlashFilled = deferredIcon(24, 24, (icons) => icons.filled.IconEyeSlashFilled);
export const IconFreebetFilled = deferredIcon(16, 16, (icons) => icons.filled.IconFreebetFilled);
export const IconGameFilled = deferredIcon(24, 24, (icons) => icons.filled.IconGameFilled);
export const IconGiftFilled = deferredIcon(24, 24, (icons) => icons.filled.IconGiftFilled);
export const IconH2HFilled = deferredIcon(24, 24, (icons) => icons.filled.IconH2HFilled);
export const IconHeartFilled = deferredIcon(24, 24, (icons) => icons.filled.IconHeartFilled);
export const IconKeyboardFilled = deferredIcon(24, 24, (icons) => icons.filled.IconKeyboardFilled);
export const IconLightningFilled = deferredIcon(24, 24, (icons) => icons.filled.IconLightningFilled);
export const IconLivePointFilled = deferredIcon(24, 24, (icons) => icons.filled.IconLivePointFilled);
export const IconLiveTrackerFilled = deferredIcon(24, 24, (icons) => icons.filled.IconLiveTrackerFilled);
export const IconLoaderFilled = deferredIcon(24, 24, (icons) => icons.filled.IconLoaderFilled);
export const IconLockFilled = deferredIcon(24, 24, (icons) => icons.filled.IconLockFilled);
export const IconMinusFilled = deferredIcon(24, 24, (icons) => icons.filled.IconMinusFilled);
export const IconNotificationFilled = deferredIcon(24, 24, (icons) => icons.filled.IconNotificationFilled);
export const IconNotificationNewFilled = deferredIcon(
  26,
  26,
  (icons) => icons.filled.IconNotificationNewFilled,
);
export const IconQuestionFilled = deferredIcon(24, 24, (icons) => icons.filled.IconQuestionFilled);
export const IconReceiptFilled = deferredIcon(24, 24, (icons) => icons.filled.IconReceiptFilled);
export const IconStarFilled = deferredIcon(24, 24, (icons) => icons.filled.IconStarFilled);
export const IconStatisticFilled = deferredIcon(24, 24, (icons) => icons.filled.IconStatisticFilled);
export const IconTimeFilled = deferredIcon(24, 24, (icons) => icons.filled.IconTimeFilled);
export const IconTranslationFilled = deferredIcon(24, 24, (icons) => icons.filled.IconTranslationFilled);
export const IconTrashFilled = deferredIcon(24, 24, (icons) => icons.filled.IconTrashFilled);
export const IconUnstarFilled = deferredIcon(24, 24, (icons) => icons.filled.IconUnstarFilled);
export const IconWalletFilled = deferredIcon(24, 24, (icons) => icons.filled.IconWalletFilled);
