export { createSlice, type PayloadAction } from '@reduxjs/toolkit';
export { type AppStore, configureAppStore } from './configure-app-store';
export { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from './hooks';
export { getValues, toIdsArray, toIdsMap } from './lists';
export type { RootState } from './root-state';
export { store } from './store';
