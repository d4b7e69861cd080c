import { createToken } from '@/core/ioc';
import type { LocalizationService } from '@/localization/localization-service';
import { askForBiometrics, readBiometricAvailability } from '@/platform/biometrics';

/** The device's fingerprint or face unlock. What fails counts as refused. */
export class BiometricDataService {
  readonly #localization: LocalizationService;

  constructor(localization: LocalizationService) {
    this.#localization = localization;
  }

  checkAvailability = () => readBiometricAvailability().catch(() => ({ available: false }));

  /** Unlocks in place of the code. */
  simplePrompt = () => this.#ask('fallback prompt message');

  /** Confirms that biometric unlock is switched on or off. */
  toggleBiometrics = () => this.#ask('cancel');

  async #ask(cancel: 'fallback prompt message' | 'cancel') {
    const { get } = this.#localization;
    const prompt = { message: get('enter by biometrics'), cancel: get(cancel) };
    return { success: await askForBiometrics(prompt).catch(() => false) };
  }
}

export const IBiometricDataServiceTid = createToken<BiometricDataService>('IBiometricDataService');
