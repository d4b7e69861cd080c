/** "Biometrics" where the system doesn't tell which sensor it will use. */
export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

export interface BiometricAvailability {
  /** There is a sensor, and it knows somebody. */
  available: boolean;
  biometryType?: BiometryType;
}

export interface BiometricPrompt {
  message: string;
  cancel: string;
}
