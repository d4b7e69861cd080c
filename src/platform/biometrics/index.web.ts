import type { BiometricAvailability, BiometricPrompt } from './types';

export type { BiometricAvailability, BiometricPrompt, BiometryType } from './types';

/** A page would need a server that knows the device's key. */
export const readBiometricAvailability = async (): Promise<BiometricAvailability> => ({ available: false });

export const askForBiometrics = async (_prompt: BiometricPrompt) => false;
