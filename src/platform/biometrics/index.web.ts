import type { BiometricAvailability, BiometricPrompt } from './types';

export type { BiometricAvailability, BiometricPrompt, BiometryType } from './types';

/** Not available in browsers, where biometric sign-in needs a server that stores a public key of the device. */
export const readBiometricAvailability = async (): Promise<BiometricAvailability> => ({ available: false });

export const authenticateWithBiometrics = async (_prompt: BiometricPrompt) => false;
