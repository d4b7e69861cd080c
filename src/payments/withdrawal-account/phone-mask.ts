import { maskPhoneNumber } from '@/core/amounts/input';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * The first digits of a number without its country, as soon as they tell. With it, mobile ones begin with 7 70, 7 74,
 * 7 77 or, in Russia, 7 9.
 */
const HOME_NUMBER = /^(?:[^78]|7[^79]|77[^047])$/;
const WHOLE_HOME_NUMBER = /^\d{10}$/;

const addCountry = (digits: string) => (HOME_NUMBER.test(digits) ? `7${digits}` : digits.replace(/^8/, '7'));

/**
 * A phone number after a key or a paste, with its country. Who deletes a mark of the mask means the digit before it: the
 * mark would come back.
 */
export const maskTypedPhone = (typed: string, before: string) => {
  const digits = digitsOf(typed);
  if (typed.length < before.length) {
    const isMarkDeleted = typed.length === before.length - 1 && digits === digitsOf(before);
    return maskPhoneNumber(isMarkDeleted ? digits.slice(0, -1) : digits);
  }
  const isPastedWhole = !before && WHOLE_HOME_NUMBER.test(digits);
  return maskPhoneNumber(isPastedWhole ? `7${digits}` : addCountry(digits));
};

export const isWholePhone = (phone: string) => /^7\d{10}$/.test(digitsOf(phone));

/** Only the length of a number tells 777 from 7 77: the user checks what comes of it. */
export const completePhone = (phone: string) => {
  const digits = digitsOf(phone);
  return maskPhoneNumber(/^777\d{7}$/.test(digits) ? `7${digits}` : digits);
};
