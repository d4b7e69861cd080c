import type { BiometryType } from '@/platform/biometrics';

export const DELETE = 'KeyboardBack';

/** The key for biometric unlock shows one of these icons: a face or a fingerprint. */
export const BIOMETRIC_ICONS = ['FaceId', 'TouchId'] as const;
export type BiometricIcon = (typeof BIOMETRIC_ICONS)[number];

export const biometricIcons: Record<BiometryType, BiometricIcon> = {
  TouchID: 'TouchId',
  FaceID: 'FaceId',
  Biometrics: 'TouchId',
};
