import { store } from '@/core/store';
import { mainPageProviderActions } from '@/event-lists/main-page/slice';

/** What is done when the user comes back to the app: its streams were cut, and what it shows is old. */
export const returnSteps: (() => void)[] = [
  () => {
    store.dispatch(mainPageProviderActions.resubscribeSseMainPage());
    store.dispatch(mainPageProviderActions.refreshMainPage());
  },
];
