import { Balance } from '@/payments/balance-pill/Balance';
import type { UserBlockProps } from '@/ui/header';

/** What a signed-in user has in the top bar. */
export const AuthorizedData = ({ colors, type }: UserBlockProps) => (
  <Balance
    backgroundColor={colors.backgroundColor}
    textColor={colors.textColor}
    whiteMode={colors.whiteMode}
    type={type}
  />
);
