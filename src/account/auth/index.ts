import { takeEvery } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { useInject } from '@/core/ioc';
import { useInjectSaga } from '@/core/store';
import { IAuthServiceTid } from './auth-service';

/** Renews the tokens when the profile was refused for them. */
export const useRefusedUserRenewal = () => {
  const { renewForRefusedUser } = useInject(IAuthServiceTid);
  useInjectSaga({
    key: 'refusedUserRenewal',
    *saga() {
      yield takeEvery(accountProviderActions.getUserError, ({ payload }) => {
        void renewForRefusedUser(payload);
      });
    },
  });
};
