import type { PaymentParameter, WebPayment } from '@/api/models/payments';
import { OptionalParameterType } from '@/core/wire';

export const getParameterByType = (
  parameters: readonly PaymentParameter[] | null | undefined,
  type: OptionalParameterType,
) => parameters?.find(({ parameter_type }) => parameter_type === type);

/** Converts any parameter value to text, because payment companies send different types. */
export const textOf = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value ?? '');

/** Returns the wallet for a cryptocurrency deposit. All fields are empty until the payment is created. */
export const readWallet = (payment?: WebPayment) => {
  const find = (type: OptionalParameterType) => getParameterByType(payment?.parameters, type);
  const least = find(OptionalParameterType.DoubleParameter);
  return {
    minAmount: textOf(least?.value),
    currency: textOf(least?.name),
    address: textOf(find(OptionalParameterType.StringParameter)?.value),
    qrValue: textOf(find(OptionalParameterType.ImageParameter)?.value),
  };
};

export const BASE64_IMG = (data: string) => ({ uri: `data:image/png;base64,${data}` });
