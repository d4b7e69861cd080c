import { makeAutoObservable, observableRef } from 'mobx';
import { createToken } from '@/core/ioc';
import { closeKeyboard } from '@/platform/keyboard';
import type { PanelContent } from './panel-contents';

export interface IOpenPanelConfig {
  component: PanelContent;
  /** A function to run after the panel has closed. It may open the panel again. */
  onClose?: () => void;
  /**
   * A function to run when the user wants to close the panel. If it opens other content in the panel, the panel stays
   * open.
   */
  beforeClose?: () => void;
  /**
   * True if the panel stays open when the user wants to close it. Then `beforeClose` must show other content in the
   * panel, such as the settings from which the user came.
   */
  runOnlyBefore?: boolean;
  /** True if the panel can't be closed, for example because the user must update the app. */
  preventClose?: boolean;
  backgroundColor?: string;
}

/** Stores the content of the app's only bottom panel, and how the user can close it. */
export class BottomPanelVM {
  Component?: PanelContent = undefined;
  /**
   * The name of the content that the panel shows. If the next content has the same name, it replaces the old one
   * without an animation.
   */
  PrevComponentName?: string = undefined;
  runOnlyBefore = false;
  beforeClose?: () => void = undefined;
  backgroundColor?: string = undefined;
  /**
   * Counts how often the panel has slid in. This number is the panel's React key, so React creates a new panel each
   * time, which slides in from the bottom.
   */
  arrivals = 0;
  /**
   * Counts the calls of `openPanel`. If this number changes while the panel is closing, the panel slides up again and
   * shows the new content.
   */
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
    // Keep the keyboard if the panel is already open, because the user may be typing in the panel.
    if (!this.Component) closeKeyboard();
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
    onClose?.();
  }

  updatePrev() {
    this.PrevComponentName = this.Component?.contentName;
  }
}

export const IBottomPanelVMTid = createToken<BottomPanelVM>('IBottomPanelVMTid');
