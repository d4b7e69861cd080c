import { useEffect } from 'react';
import { useAppDispatch, useInjectReducer, useInjectSaga } from '@/core/store';
import { idle } from '@/platform/idle';
import { captchaProviderActions, reducer, sliceKey } from './slice';
import { captchaContainerSaga } from './workflow';

export const useCaptchaProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: captchaContainerSaga });
  const dispatch = useAppDispatch();
  // Nobody waits for it, and the first screen needs all connections that a browser has.
  useEffect(() => {
    void idle().then(() => dispatch(captchaProviderActions.fetchCaptchaProviders()));
  }, [dispatch]);
};
