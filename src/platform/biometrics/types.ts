/** `Biometrics` is used if the system doesn't report the kind of sensor. */
export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

export interface BiometricAvailability {
  /** Whether the device has a sensor that is set up for at least one person. */
  available: boolean;
  biometryType?: BiometryType;
}

export interface BiometricPrompt {
  message: string;
  cancel: string;
}
