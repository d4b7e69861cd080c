import type { AuthService } from '@/account/session/auth-service';
import { createToken } from '@/core/ioc';
import { appResumed, retryNow } from '@/core/store/app-return';
import type { ReduxService } from '@/core/store/redux-service';
import { mainPageProviderActions } from '@/event-lists/home/data/slice';
import { type AppReturn, onReturn } from '@/platform/app-return';

/**
 * Repeats failed requests when the connection is back or the user returns to the app. When the user returns, also
 * updates the home page and the bet slip.
 */
export class AppStateService {
  readonly #auth;
  readonly #redux;

  constructor(auth: AuthService, redux: ReduxService) {
    this.#auth = auth;
    this.#redux = redux;
  }

  init() {
    onReturn(this.#renew);
  }

  readonly #renew = ({ cause }: AppReturn) => {
    const { dispatch } = this.#redux;
    const retryRequests = () => void dispatch?.(retryNow());
    if (cause === 'offline') return retryRequests();
    // Renew the access token before failed requests are repeated, because it may have expired while the user was away.
    // After a sleep of the device, this isn't needed, because the app's timers renew the token and repeat the requests.
    if (cause !== 'sleep') void this.#auth.renewOnReturn().then(retryRequests);
    dispatch?.(appResumed());
    dispatch?.(mainPageProviderActions.refreshMainPage());
  };
}

export const IAppStateServiceTid = createToken<AppStateService>('IAppStateService');
