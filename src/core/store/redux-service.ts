import { createToken } from '@/core/ioc';
import type { AppStore } from './configure-app-store';
import type { RootState } from './root-state';
import { store } from './store';

/** The way to the store for services and view models, which are no components. */
export class ReduxService {
  /** Absent until `init`. */
  dispatch?: AppStore['dispatch'];

  init = ({ dispatch }: { dispatch: AppStore['dispatch'] }) => {
    this.dispatch = dispatch;
  };

  select = (): RootState => store.getState();
}

export const IReduxServiceTid = createToken<ReduxService>('IReduxService');
