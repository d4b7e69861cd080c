import { following } from '../following';

export const IconFaceId = following(32, 32, (rest) => rest.biometric.IconFaceId);
export const IconTouchId = following(32, 32, (rest) => rest.biometric.IconTouchId);
