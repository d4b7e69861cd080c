import { IAuthServiceTid } from '@/account/auth/auth-service';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { cameBack } from '@/core/store/came-back';
import { mainPageProviderActions } from '@/event-lists/main-page/slice';

/** For workflows that wait to ask again. */
export const tellOfReturn = () => void store.dispatch(cameBack());

/** What is done when the user comes back to the app: its streams were cut, and what it shows is old. */
export const returnSteps: (() => void)[] = [
  // First the token: the old one may have expired meanwhile.
  () => void container.get(IAuthServiceTid).postRefresh().then(tellOfReturn),
  () => {
    store.dispatch(mainPageProviderActions.resubscribeSseMainPage());
    store.dispatch(mainPageProviderActions.refreshMainPage());
  },
];
