import { seal, unseal } from '../authorization/seals';
import type { PageLook } from '../page';

/** What a payment page is opened for, and where it leads in the end. */
export interface PaymentVisit {
  depositId: string;
  success: string;
  fail: string;
  /** The app's, if it has told: what the page itself asks for comes without. */
  look?: PageLook;
}

export const sealVisit = (visit: PaymentVisit): string => seal({ ...visit, kind: 'payment' });

/** Nothing if the address was not written here. */
export function unsealVisit(text: string): PaymentVisit | undefined {
  const claims = unseal(text) as (PaymentVisit & { kind: string }) | undefined;
  return claims?.kind === 'payment' ? claims : undefined;
}
