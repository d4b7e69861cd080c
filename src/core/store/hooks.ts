import type { Reducer } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Saga } from 'redux-saga';
import type { AppStore } from './configure-app-store';
import type { RootState } from './root-state';

export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppSelector = useSelector.withTypes<RootState>();
const useAppStore = useStore.withTypes<AppStore>();

/** Registers a slice while the component renders, so that the component's first effects can use it. */
export const useInjectReducer = ({ key, reducer }: { key: string; reducer: Reducer }) =>
  useAppStore().injectReducer(key, reducer);

/** Starts a workflow while the component renders. Does nothing if a workflow with this key is running. */
export const useInjectSaga = ({ key, saga }: { key: string; saga: Saga }) =>
  useAppStore().injectSaga(key, saga);
