import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AccountPage } from '../page/AccountPage';
import { selectChangePassword } from '../provider/selectors';
import { accountProviderActions } from '../provider/slice';
import { SectionPassword } from './SectionPassword';

export const ChangePasswordScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const isSending = useAppSelector((state) => selectChangePassword(state).fetchItem.loading);

  const leave = () => {
    // Clear the errors of the form. Don't do this while a request is running, because `usePasswordResult` would mistake
    // this action for the result of the request.
    if (!isSending) dispatch(accountProviderActions.fetchChangePasswordSuccess(false));
    goBack();
  };

  return (
    <AccountPage title={get('password change')} onLeave={leave}>
      <SectionPassword />
    </AccountPage>
  );
});
