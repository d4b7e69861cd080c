import { Balance } from '@/payments/balance-pill/Balance';
import type { UserBlockProps } from '@/ui/header';

/** The balance, which signed-in users see in the top bar. */
export const AuthorizedData = ({ colors, type }: UserBlockProps) => (
  <Balance
    backgroundColor={colors.backgroundColor}
    textColor={colors.textColor}
    whiteMode={colors.whiteMode}
    type={type}
  />
);
