import type { Client } from '@/api/models/account';
import { ClientVerificationStatusEnum } from '@/core/wire';

type Named = Pick<Client, 'firstName' | 'secondName' | 'middleName'>;

export const getFullName = ({ secondName, firstName, middleName }: Named) =>
  [secondName, firstName, middleName].join(' ').trim();

/** Hides five digits in the middle of a number that is written without spaces. */
export const maskPhone = (phone?: string) => phone?.replace(/^(.{5})([0-9]{5})/, '$1***');

export const isVerified = (user?: Pick<Client, 'verification_status'> | null) =>
  user?.verification_status === ClientVerificationStatusEnum.Verified;
