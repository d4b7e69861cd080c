import { IAuthServiceTid } from '@/account/auth/auth-service';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { mainPageProviderActions } from '@/event-lists/main-page/slice';

/** What is done when the user comes back to the app: its streams were cut, and what it shows is old. */
export const returnSteps: (() => void)[] = [
  () => void container.get(IAuthServiceTid).postRefresh(),
  () => {
    store.dispatch(mainPageProviderActions.resubscribeSseMainPage());
    store.dispatch(mainPageProviderActions.refreshMainPage());
  },
];
