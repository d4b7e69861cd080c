import { useEffect } from 'react';
import { useAppDispatch, useInjectReducer, useInjectSaga } from '@/core/store';
import { captchaProviderActions, reducer, sliceKey } from './slice';
import { captchaContainerSaga } from './workflow';

export const useCaptchaProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: captchaContainerSaga });
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(captchaProviderActions.fetchCaptchaProviders());
  }, [dispatch]);
};
