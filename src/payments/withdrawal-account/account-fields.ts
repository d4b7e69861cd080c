import type { TextInputProps } from 'react-native';
import type { MethodParameterType } from '@/core/wire';
import type { WithdrawalForm } from '../state/state';
import { METHODS_FOR_MAPPING_FIELDS, PAYMENT_METHODS, type PaymentMethodField } from '../state/vocabulary';

/** The field of the form that holds what a method asks for. A type without one can't be typed in. */
export const inputNames: { [Type in MethodParameterType]?: PaymentMethodField } = {
  ...METHODS_FOR_MAPPING_FIELDS,
  METHOD_PARAMETER_ACCOUNT_KEY: PAYMENT_METHODS.WEB_MONEY,
};

/** That field alone, with what was typed into it before. */
export const initialValues = (formData: WithdrawalForm, field: PaymentMethodField) =>
  ({ [field]: formData[field] }) as Record<PaymentMethodField, string>;

/** The keyboard that fits what is typed. */
export const INPUT_MODES: { [Field in PaymentMethodField]?: TextInputProps['inputMode'] } = {
  card: 'numeric',
  email: 'email',
};
