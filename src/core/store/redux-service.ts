import { createToken } from '@/core/ioc';
import type { AppStore } from './configure-app-store';
import type { RootState } from './root-state';
import { store } from './store';

/** Gives services and view models access to the store. */
export class ReduxService {
  /** Undefined until `init` is called. */
  dispatch?: AppStore['dispatch'];

  init = ({ dispatch }: { dispatch: AppStore['dispatch'] }) => {
    this.dispatch = dispatch;
  };

  select = (): RootState => store.getState();
}

export const IReduxServiceTid = createToken<ReduxService>('IReduxService');
