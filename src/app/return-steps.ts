import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { mainPageProviderActions } from '@/event-lists/home/data/slice';
import { IAppStateServiceTid } from './app-state-service';

/** What is done when the user comes back to the app: its streams were cut, and what it shows is old. */
export const registerReturnSteps = () =>
  container.get(IAppStateServiceTid).onReturn(() => {
    store.dispatch(mainPageProviderActions.resubscribeSseMainPage());
    store.dispatch(mainPageProviderActions.refreshMainPage());
  });
