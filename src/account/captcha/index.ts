import { useEffect } from 'react';
import { useAppDispatch, useInjectReducer, useInjectSaga } from '@/core/store';
import { idle } from '@/platform/idle';
import { captchaProviderActions, reducer, sliceKey } from './slice';
import { captchaContainerSaga } from './workflow';

export const useCaptchaProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: captchaContainerSaga });
  const dispatch = useAppDispatch();
  // Request the list of captcha providers only after the first screen has loaded, because browsers limit the number of
  // connections and nothing waits for this list.
  useEffect(() => {
    void idle().then(() => dispatch(captchaProviderActions.fetchCaptchaProviders()));
  }, [dispatch]);
};
