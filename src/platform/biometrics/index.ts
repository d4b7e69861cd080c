import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { isIOS } from '@/platform/operating-system';
import type { BiometricAvailability, BiometricPrompt, BiometryType } from './types';

export type { BiometricAvailability, BiometricPrompt, BiometryType } from './types';

const readType = async (): Promise<BiometryType> => {
  if (!isIOS) return 'Biometrics';
  const types = await supportedAuthenticationTypesAsync();
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
};

export const readBiometricAvailability = async (): Promise<BiometricAvailability> => {
  const available = await isEnrolledAsync();
  return available ? { available, biometryType: await readType() } : { available };
};

/**
 * Returns whether the sensor has recognised the user. The device's passcode isn't accepted instead, because the app has
 * its own PIN.
 */
export const authenticateWithBiometrics = async ({ message, cancel }: BiometricPrompt) => {
  const { success } = await authenticateAsync({
    promptMessage: message,
    cancelLabel: cancel,
    fallbackLabel: '',
    disableDeviceFallback: true,
  });
  return success;
};
