import type { PaymentMethodItem } from '@/api/models/payments';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';

/**
 * Returns a function that describes the terms of a payment method: "Commission 2.50% • Transfer time up to 24 hours".
 */
export const useMethodTerms = () => {
  const { get } = useInject(ILocalizationServiceTid);
  return ({ fee }: Pick<PaymentMethodItem, 'fee'>) =>
    `${get('commission')} ${(fee ?? 0).toFixed(2)}% • ${get('transfer time')}`;
};
