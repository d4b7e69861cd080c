import { observer } from 'mobx-react-lite';
import { useVerificationStatus } from '@/account/verification/verification-status';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button } from '@/ui/buttons';
import { selectWithdrawalMethodError } from '../state/selectors';
import { balanceProviderActions } from '../state/slice';
import { findHelp } from '../state/withdrawal-failures';

const WAYS = {
  verification: { text: 'to verification', screen: CommonScreenName.Verification },
  support: { text: 'write to support', screen: CommonScreenName.LiveChat },
} as const;

/** Leads on whoever can't withdraw, whatever he types here. */
export const RefusalHelp = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const help = findHelp(useAppSelector(selectWithdrawalMethodError), useVerificationStatus() === 'passed');
  if (!help) return null;
  const { text, screen } = WAYS[help];
  const leave = () => {
    navigate(screen);
    // Verified since, he would be sent to support.
    if (help === 'verification') dispatch(balanceProviderActions.createWithdrawalErrorClear());
  };
  return <Button size="L" type="SECONDARY" text={get(text)} onPress={leave} />;
});
