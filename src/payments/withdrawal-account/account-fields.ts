import type { TextInputProps } from 'react-native';
import type { MethodParameterType } from '@/core/wire';
import type { WithdrawalForm } from '../state/state';
import { METHODS_FOR_MAPPING_FIELDS, PAYMENT_METHODS, type PaymentMethodField } from '../state/vocabulary';

/** The form field for each type of account that can receive a withdrawal, such as a bank card or a phone number. */
export const inputNames: { [Type in MethodParameterType]?: PaymentMethodField } = {
  ...METHODS_FOR_MAPPING_FIELDS,
  METHOD_PARAMETER_ACCOUNT_KEY: PAYMENT_METHODS.WEB_MONEY,
  METHOD_PARAMETER_IBAN: PAYMENT_METHODS.WEB_MONEY,
};

/** Returns the form's initial value: what the user entered the last time. */
export const initialValues = (formData: WithdrawalForm, field: PaymentMethodField) =>
  ({ [field]: formData[field] }) as Record<PaymentMethodField, string>;

/** The type of on-screen keyboard for each field of the withdrawal form. */
export const INPUT_MODES: { [Field in PaymentMethodField]?: TextInputProps['inputMode'] } = {
  card: 'numeric',
  email: 'email',
};
