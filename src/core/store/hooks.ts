import type { Reducer } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Saga } from 'redux-saga';
import type { AppStore } from './configure-app-store';
import type { RootState } from './root-state';

export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppSelector = useSelector.withTypes<RootState>();
const useAppStore = useStore.withTypes<AppStore>();

/** Registers the slice during this very drawing, so that its effects already find it. */
export const useInjectReducer = ({ key, reducer }: { key: string; reducer: Reducer }) =>
  useAppStore().injectReducer(key, reducer);

/** Starts the workflow during this very drawing; under a key that runs already it does nothing. */
export const useInjectSaga = ({ key, saga }: { key: string; saga: Saga }) =>
  useAppStore().injectSaga(key, saga);
