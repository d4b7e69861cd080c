import { IAuthServiceTid } from '@/account/auth/auth-service';
import { betsHistoryProviderActions } from '@/bets-history';
import { container } from '@/core/ioc';
import { BottomMenuTabsScreenName, INavigationServiceTid } from '@/core/navigation';
import { store } from '@/core/store';
import { mainPageProviderActions } from '@/event-lists/main-page/slice';

/** What is done when the user comes back to the app: its streams were cut, and what it shows is old. */
export const returnSteps: (() => void)[] = [
  () => void container.get(IAuthServiceTid).postRefresh(),
  () => {
    store.dispatch(mainPageProviderActions.resubscribeSseMainPage());
    store.dispatch(mainPageProviderActions.refreshMainPage());
  },
  async () => {
    // Coming to the tab renews them anyway.
    if (container.get(INavigationServiceTid).currentRoute?.name !== BottomMenuTabsScreenName.BetsTab) return;
    // The old token may have expired meanwhile.
    await container.get(IAuthServiceTid).postRefresh();
    store.dispatch(betsHistoryProviderActions.renewHistoryBets());
    store.dispatch(betsHistoryProviderActions.fetchBetsStatistics());
  },
];
