import { makeAutoObservable } from 'mobx';
import { AppState } from 'react-native';
import { createToken } from '@/core/ioc';

/** In milliseconds. Who looks at his notifications, or at a question of the system, hasn't left. */
const SHORTEST_ABSENCE = 5000;

/** `wasShort`: only what is cut as soon as nobody sees the app has suffered. */
export type ReturnStep = (absence: { wasShort: boolean }) => void;

/** Watches the app leave and come back, and wakes what slept meanwhile. */
export class AppStateService {
  appState: string = AppState.currentState;

  #isWatching = false;
  /** A phone may call an app that starts inactive at first: that is no return. */
  #leftAt = Date.now();
  #wasHidden = false;
  #returnSteps: readonly ReturnStep[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The steps run in turn, each time the user comes back. */
  init(returnSteps: readonly ReturnStep[]) {
    this.#returnSteps = returnSteps;
    if (this.#isWatching) return;
    this.#isWatching = true;
    AppState.addEventListener('change', this.handleAppStateChange);
  }

  handleAppStateChange(state: string) {
    const wasAway = this.appState === 'inactive' || this.appState === 'background';
    this.appState = state;
    if (!wasAway) this.#leftAt = Date.now();
    if (state === 'background') this.#wasHidden = true;
    if (!wasAway || state !== 'active') return;
    // The clock may have been set back meanwhile.
    const wasShort = Math.abs(Date.now() - this.#leftAt) < SHORTEST_ABSENCE;
    if (wasShort && !this.#wasHidden) return;
    this.#wasHidden = false;
    for (const step of this.#returnSteps) step({ wasShort });
  }
}

export const IAppStateServiceTid = createToken<AppStateService>('IAppStateService');
