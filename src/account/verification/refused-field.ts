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

/** The field that the server refuses, if the error names one. Reasons and details have no fixed form. */
export const findRefusedField = ({ code, reasons, details }: ErrorPayload) => {
  if (code === ErrorCode.MailAlreadyUse) return 'email';
  if (code === ErrorCode.ControlQuestionNotFound) return 'controlQuestionId';
  const told = JSON.stringify([reasons, details]);
  return FIELDS.find((field) => told.includes(`"${field}"`));
};
