import { makeAutoObservable } from 'mobx';
import { AppState } from 'react-native';
import { createToken } from '@/core/ioc';

/** In milliseconds. Who looks at his notifications, or at a question of the system, hasn't left. */
const SHORTEST_ABSENCE = 5000;

/** Watches the app leave and come back, and wakes what slept meanwhile. */
export class AppStateService {
  appState: string = AppState.currentState;

  #isWatching = false;
  #leftAt = 0;
  #returnSteps: readonly (() => void)[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The steps run in turn, each time the user comes back. */
  init(returnSteps: readonly (() => void)[]) {
    this.#returnSteps = returnSteps;
    if (this.#isWatching) return;
    this.#isWatching = true;
    AppState.addEventListener('change', this.handleAppStateChange);
  }

  handleAppStateChange(state: string) {
    const wasAway = this.appState === 'inactive' || this.appState === 'background';
    this.appState = state;
    if (!wasAway) this.#leftAt = Date.now();
    // The clock may have been set back meanwhile.
    if (!wasAway || state !== 'active' || Math.abs(Date.now() - this.#leftAt) < SHORTEST_ABSENCE) return;
    for (const step of this.#returnSteps) step();
  }
}

export const IAppStateServiceTid = createToken<AppStateService>('IAppStateService');
