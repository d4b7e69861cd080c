import { deferredIcon } from '../deferred-icon';

export const IconFaceId = deferredIcon(32, 32, (icons) => icons.biometric.IconFaceId);
export const IconTouchId = deferredIcon(32, 32, (icons) => icons.biometric.IconTouchId);
