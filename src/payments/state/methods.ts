import type { PaymentMethodGroup, PaymentMethodItem, WithdrawParameter } from '@/api/models/payments';
import type { MethodParameterType } from '@/core/wire';

export interface GroupWithMethods extends PaymentMethodGroup {
  methods: PaymentMethodItem[];
}

/** Returns the groups of payment methods that aren't empty, in the server's order. */
export const groupPaymentMethods = ({
  methods,
  methodGroups,
}: {
  methods: readonly PaymentMethodItem[];
  methodGroups: readonly PaymentMethodGroup[];
}): GroupWithMethods[] =>
  methodGroups
    .map((group) => ({
      ...group,
      methods: methods.filter(({ group_id, enabled }) => enabled === true && group_id === group.id),
    }))
    .filter((group) => group.methods.length > 0);

export const findTransactionParam = (
  parameters: readonly WithdrawParameter[] | null | undefined,
  type: MethodParameterType,
) => parameters?.find((parameter) => parameter.type === type);
