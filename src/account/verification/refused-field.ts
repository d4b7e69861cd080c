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

/**
 * Returns the name of the field in the verification form whose content the server has refused. Returns undefined if the
 * error names no field. `reasons` and `details` have no fixed structure, so search their text.
 */
export const findRefusedField = ({ code, reasons, details }: ErrorPayload) => {
  if (code === ErrorCode.MailAlreadyUse) return 'email';
  if (code === ErrorCode.ControlQuestionNotFound) return 'controlQuestionId';
  const text = JSON.stringify([reasons, details]);
  return FIELDS.find((field) => text.includes(`"${field}"`));
};
