import { maskPhoneNumber } from '@/core/amounts/input';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** A phone number after a key. Who deletes a mark of the mask means the digit before it: the mark would come back. */
export const maskTypedPhone = (typed: string, before: string) => {
  const digits = digitsOf(typed);
  const isMarkDeleted = typed.length === before.length - 1 && digits === digitsOf(before);
  return maskPhoneNumber(isMarkDeleted ? digits.slice(0, -1) : digits);
};
