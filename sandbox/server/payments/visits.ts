import { seal, unseal } from '../authorization/seals';
import type { PageAppearance } from '../page';

/** The deposit that a payment page is opened for, and the addresses to open afterwards. */
export interface PaymentVisit {
  depositId: string;
  success: string;
  fail: string;
  /** The app's language and theme, in which the payment page is shown. */
  look?: PageAppearance;
}

export const sealVisit = (visit: PaymentVisit): string => seal({ ...visit, kind: 'payment' });

/**
 * Returns the deposit's id and the other data that `sealVisit` has put into a text. Returns undefined for any other
 * text.
 */
export function unsealVisit(text: string): PaymentVisit | undefined {
  const claims = unseal(text) as (PaymentVisit & { kind: string }) | undefined;
  return claims?.kind === 'payment' ? claims : undefined;
}
