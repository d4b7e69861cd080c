import type { VerificationStatus } from '@/account/verification/verification-status';
import type { Client } from '@/api/models/account';
import type { TextKey } from '@/localization/dictionaries';

type Named = Pick<Client, 'firstName' | 'secondName' | 'middleName'>;

export const getFullName = ({ secondName, firstName, middleName }: Named) =>
  [secondName, firstName, middleName].join(' ').trim();

/** Replaces five digits in the middle of a phone number by "***". Numbers with spaces stay as they are. */
export const maskPhone = (phone?: string) => phone?.replace(/^(.{5})([0-9]{5})/, '$1***');

export const VERIFICATION_TITLES = {
  required: 'pass verification',
  pending: 'data is being checked',
  passed: 'verification passed',
} as const satisfies Record<VerificationStatus, TextKey>;
