import { Provider } from 'react-redux';
import { configProviderActions, configProviderReducer, globalConfig } from '@/core/config';
import { IocProvider } from '@/core/ioc';
import { eventMonitoring } from '@/core/monitoring';
import { store } from '@/core/store';
import { App } from './App';
import { bindAll } from './bindings';
import { ErrorBoundary } from './error-boundary/ErrorBoundary';
import { fillSlots } from './features';
import { reportUnfilledSlots } from './features/report-unfilled-slots';

const WrappedApp = () => (
  <Provider store={store}>
    <IocProvider>
      <ErrorBoundary>
        <App />
      </ErrorBoundary>
    </IocProvider>
  </Provider>
);

/** Stores the configuration before any saga starts, because sagas read the feature flags from the store. */
const storeConfig = () => {
  store.injectReducer('configProvider', configProviderReducer);
  store.dispatch(configProviderActions.setConfig({ config: globalConfig }));
};

/**
 * Prepares the app before its first render: stores the configuration, registers the services, and gives shared code the
 * components and functions of features that it must not import. For example, the top bar receives the user's balance.
 * Returns the root component.
 */
export const bootstrapper = () => {
  storeConfig();
  bindAll();
  fillSlots();
  if (__DEV__) reportUnfilledSlots();
  return eventMonitoring.wrap(WrappedApp);
};
