import { Provider } from 'react-redux';
import { IocProvider } from '@/core/ioc';
import { eventMonitoring } from '@/core/monitoring';
import { store } from '@/core/store';
import { App } from './App';
import { bindAll } from './bindings';
import { ErrorBoundary } from './error-boundary/ErrorBoundary';
import { registerPanels } from './panels';
import { registerReturnSteps } from './return-steps';
import { nameSportTabs } from './sport-tabs';
import { fillTopBar } from './top-bar';

const WrappedApp = () => (
  <Provider store={store}>
    <IocProvider>
      <ErrorBoundary>
        <App />
      </ErrorBoundary>
    </IocProvider>
  </Provider>
);

/** Binds the services, and gives the root that is drawn with them. */
export const bootstrapper = () => {
  bindAll();
  registerPanels();
  fillTopBar();
  nameSportTabs();
  registerReturnSteps();
  return eventMonitoring.wrap(WrappedApp);
};
