import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import { getTabKey, type ITabsModel } from './tab-model';

interface ScreenState {
  name: string;
  isActive: boolean;
}

/** Stores which screens of a `TopTabNavigator` keep their content: the focused one and its neighbours. */
export class TopTabNavigatorVM {
  _screensState: ScreenState[] = [];
  _activateOnlyNearbyScreens = false;
  _availableScreensCount = 2;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get screenState() {
    return this._screensState;
  }

  init(tabs: readonly ITabsModel[], activateOnlyNearbyScreens = false, availableScreensCount = 2) {
    this._activateOnlyNearbyScreens = activateOnlyNearbyScreens;
    this._availableScreensCount = availableScreensCount;
    if (!activateOnlyNearbyScreens) return;
    this._screensState = tabs.map((tab, index) => ({
      name: getTabKey(tab),
      isActive: index <= availableScreensCount,
    }));
  }

  /** `target` is the key of the focused route: its name, "-" and a suffix. */
  onFocus({ target = '' }: { target?: string }) {
    if (!this._activateOnlyNearbyScreens) return;
    const name = target.split('-')[0];
    const focused = this._screensState.findIndex((screen) => screen.name === name);
    this.resetScreenState();
    for (let distance = 0; distance <= this._availableScreensCount; distance++) {
      this.enableScreen(focused + distance);
      this.enableScreen(focused - distance);
    }
  }

  resetScreenState() {
    this._screensState = this._screensState.map(({ name }) => ({ name, isActive: false }));
  }

  enableScreen(index: number) {
    const screen = this._screensState[index];
    if (screen) screen.isActive = true;
  }
}

export const ITopTabNavigatorVMTid = createToken<TopTabNavigatorVM>('ITopTabNavigatorVMTid');
