import type { ErrorPayload } from '@/api/errors';
import { ErrorCode } from '@/core/wire';
import type { VerificationValues } from './verification-form';

type Field = keyof VerificationValues;

const FIELDS: readonly Field[] = [
  'email',
  'secondName',
  'firstName',
  'middleName',
  'iddata',
  'controlAnswer',
];

/** The one that other words would help, if the server tells. Its reasons have no fixed form, but name what they mean. */
export const findRefusedField = ({ code, reasons, details }: ErrorPayload) => {
  if (code === ErrorCode.MailAlreadyUse) return 'email';
  const told = JSON.stringify([reasons, details]);
  return FIELDS.find((field) => told.includes(`"${field}"`));
};
