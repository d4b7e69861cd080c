import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NavBar, NavigationBack } from '@/ui/header';
import { NavigationTitleHeader, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { useBalanceFormatter } from '../balance-pill/useBalanceFormatter';

interface PaymentPageProps {
  title: TextKey;
  /** Below the title. */
  hasBalance?: boolean;
  /** A cross instead of the arrow. */
  exit?: boolean;
  /** The bar ends with a line. */
  line?: boolean;
  /** Instead of going back one screen. */
  onLeave?: () => void;
  /** Each time the connection is back after a loss. */
  onInternetConnect?: () => void;
}

/** A step on the way of money: a bar with its name, and what there is to do. */
export const PaymentPage = observer(
  ({
    title,
    hasBalance,
    exit,
    line,
    onLeave,
    onInternetConnect,
    children,
  }: PropsWithChildren<PaymentPageProps>) => {
    const { get } = useInject(ILocalizationServiceTid);
    const { availableBalance } = useBalanceFormatter();
    const backgroundColor = useTokenSubTheme().Surface.BgSecondary;
    return (
      <ScreenContainer
        onInternetConnect={onInternetConnect}
        hasBottomInset
        bottomInsetColor={backgroundColor}
        style={{ backgroundColor }}
      >
        <NavBar
          line={line}
          leftComponent={<NavigationBack exit={exit} behavior={onLeave} />}
          centerComponent={
            <NavigationTitleHeader title={get(title)} subtitle={hasBalance ? availableBalance : undefined} />
          }
        />
        {children}
      </ScreenContainer>
    );
  },
);
