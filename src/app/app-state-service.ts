import { makeAutoObservable } from 'mobx';
import { AppState } from 'react-native';
import { createToken } from '@/core/ioc';

/** Watches the app leave and come back, and wakes what slept meanwhile. */
export class AppStateService {
  appState: string = AppState.currentState;

  #isWatching = false;
  readonly #returnSteps: (() => void)[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Features say what they do when the user comes back. */
  onReturn(step: () => void) {
    this.#returnSteps.push(step);
  }

  init() {
    if (this.#isWatching) return;
    this.#isWatching = true;
    AppState.addEventListener('change', this.handleAppStateChange);
  }

  handleAppStateChange(state: string) {
    const wasAway = this.appState === 'inactive' || this.appState === 'background';
    this.appState = state;
    if (wasAway && state === 'active') for (const step of this.#returnSteps) step();
  }
}

export const IAppStateServiceTid = createToken<AppStateService>('IAppStateService');
