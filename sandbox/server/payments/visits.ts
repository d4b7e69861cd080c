import { seal, unseal } from '../authorization/seals';
import type { PageAppearance } from '../page';

/**
 * The deposit that the user makes on a payment page, and the addresses that the page opens if the payment succeeds or
 * fails.
 */
export interface PaymentVisit {
  depositId: string;
  success: string;
  fail: string;
  /** The app's language and theme, in which the payment page is shown. */
  look?: PageAppearance;
}

export const sealVisit = (visit: PaymentVisit): string => seal({ ...visit, kind: 'payment' });

/**
 * Reads the signed text at the end of a payment page's address, which contains the deposit's id. Returns undefined if
 * the signature is wrong.
 */
export function unsealVisit(text: string): PaymentVisit | undefined {
  const claims = unseal(text) as (PaymentVisit & { kind: string }) | undefined;
  return claims?.kind === 'payment' ? claims : undefined;
}
