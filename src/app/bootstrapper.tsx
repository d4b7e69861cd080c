import { Provider } from 'react-redux';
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

/** Registers the services and fills the slots. Returns the root component. */
export const bootstrapper = () => {
  bindAll();
  fillSlots();
  if (__DEV__) reportUnfilledSlots();
  return eventMonitoring.wrap(WrappedApp);
};
