import { makeAutoObservable, observableRef } from 'mobx';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { container } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';

/** Compared strictly: "100" and 100 are two tabs. */
type TabId = string | number;

export interface TabEntry {
  id: TabId;
  translationLabel?: TextKey;
  /** Wins over the translation. */
  textLabel?: string;
}

/** Given the pressed segment too, for a tooltip to point at; other looks have no view to show. */
type TabCallback = (id: TabId, view: RefObject<View | null>) => void;

/** A choice of which at most one is active. */
export class TabsVM {
  readonly tabs: readonly TabEntry[];
  activeId: TabId | undefined;
  readonly #callback?: TabCallback;
  readonly #trackActiveOutside: boolean;

  /** If the owner tracks the active tab itself, a press changes nothing here. */
  constructor(
    tabs: readonly TabEntry[],
    activeId?: TabId,
    callback?: TabCallback,
    trackActiveOutside = false,
  ) {
    this.tabs = tabs;
    this.activeId = activeId;
    this.#callback = callback;
    this.#trackActiveOutside = trackActiveOutside;
    makeAutoObservable(this, { tabs: observableRef }, { autoBind: true });
  }

  /** @kept One tab's share of the bar. */
  get tabWidth() {
    return `${100 / (this.tabs.length || 1)}%`;
  }

  onPress(id: TabId, view: RefObject<View | null>) {
    void container.get(IAppMetricaServiceTid).reportEvent(EAPP_METRICA_EVENTS.SET_TAB, { tab: id });
    if (!this.#trackActiveOutside) this.activeId = id;
    this.#callback?.(id, view);
  }
}
