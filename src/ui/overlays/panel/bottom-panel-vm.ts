import { makeAutoObservable, observableRef } from 'mobx';
import { createToken } from '@/core/ioc';
import type { PanelContent } from './panel-contents';

export interface IOpenPanelConfig {
  component: PanelContent;
  /** After the panel has closed. A content that it opens stays. */
  onClose?: () => void;
  /** At the start of a request to close; the place to open the previous content again. */
  beforeClose?: () => void;
  /** A request to close runs `beforeClose` and nothing else. */
  runOnlyBefore?: boolean;
  /** Only another content can replace this one. */
  preventClose?: boolean;
  backgroundColor?: string;
}

/** What the app's one bottom panel shows, and how it may be closed. */
export class BottomPanelVM {
  Component?: PanelContent = undefined;
  /** The content that last slid in. */
  PrevComponentName?: string = undefined;
  runOnlyBefore = false;
  beforeClose?: () => void = undefined;
  backgroundColor?: string = undefined;
  /** Counts the contents that slide in, to tell each from the one before it. */
  arrivals = 0;
  /** Counts all of them, also those that replace one in place. */
  openings = 0;

  _onClose?: () => void = undefined;
  _preventClose = false;

  constructor() {
    makeAutoObservable(
      this,
      {
        Component: observableRef,
        PrevComponentName: false,
        beforeClose: observableRef,
        backgroundColor: false,
        _onClose: false,
      },
      { autoBind: true },
    );
  }

  get preventClose() {
    return this._preventClose;
  }

  openPanel(config: IOpenPanelConfig) {
    if (config.component.contentName !== this.PrevComponentName) this.arrivals += 1;
    this.openings += 1;
    this.Component = config.component;
    this._onClose = config.onClose;
    this.beforeClose = config.beforeClose;
    this.runOnlyBefore = config.runOnlyBefore ?? false;
    this._preventClose = config.preventClose ?? false;
    this.backgroundColor = config.backgroundColor;
  }

  closePanel() {
    if (this.preventClose) return;
    const onClose = this._onClose;
    this._onClose = undefined;
    this.PrevComponentName = undefined;
    this.Component = undefined;
    this.beforeClose = undefined;
    this.backgroundColor = undefined;
    this.runOnlyBefore = false;
    this._preventClose = false;
    onClose?.();
  }

  updatePrev() {
    this.PrevComponentName = this.Component?.contentName;
  }
}

export const IBottomPanelVMTid = createToken<BottomPanelVM>('IBottomPanelVMTid');
