import { createToken } from '@/core/ioc';
import type { LocalizationService } from '@/localization/localization-service';
import { authenticateWithBiometrics, readBiometricAvailability } from '@/platform/biometrics';

/** Asks the device to recognise the user by fingerprint or face. A failure counts as "not recognised". */
export class BiometricDataService {
  readonly #localization: LocalizationService;

  constructor(localization: LocalizationService) {
    this.#localization = localization;
  }

  checkAvailability = () => readBiometricAvailability().catch(() => ({ available: false }));

  /** Asks for a fingerprint or face to unlock the app. The dialogue offers to enter the PIN instead. */
  simplePrompt = () => this.#prompt('fallback prompt message');

  /**
   * Asks for a fingerprint or face before the caller turns biometric unlock on or off. The dialogue has a "Cancel"
   * button.
   */
  toggleBiometrics = () => this.#prompt('cancel');

  async #prompt(cancel: 'fallback prompt message' | 'cancel') {
    const { get } = this.#localization;
    const prompt = { message: get('enter by biometrics'), cancel: get(cancel) };
    return { success: await authenticateWithBiometrics(prompt).catch(() => false) };
  }
}

export const IBiometricDataServiceTid = createToken<BiometricDataService>('IBiometricDataService');
