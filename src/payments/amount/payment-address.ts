import type { WebPayment } from '@/api/models/payments';
import { encodeForm } from '@/core/utils/addresses';

type Pair = [name: string, text: string];

const toPairs = (name: string, value: unknown): Pair[] => {
  if (value === undefined) return [];
  if (value === null) return [[name, '']];
  if (typeof value !== 'object') return [[name, String(value)]];
  return Object.entries(value).flatMap(([key, inner]) => toPairs(`${name}[${key}]`, inner));
};

/** Returns the URL of the payment page, with the server's parameters in its query: "0[name]=…&0[value]=…&1[name]=…". */
export const makePaymentAddress = ({ redirectUrl, parameters }: WebPayment) => {
  const fields = Object.entries(parameters ?? []).flatMap(([place, parameter]) => toPairs(place, parameter));
  return `${redirectUrl}?${encodeForm(Object.fromEntries(fields))}`.replace(/\s/g, '');
};

/** Allows only http and https, because a "javascript:" URL could read the app's stored data. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
