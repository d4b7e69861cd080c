import { makeAutoObservable, observableRef } from 'mobx';
import { createToken } from '@/core/ioc';
import type { EToolTipPointerPosition, IToolTipPosition } from './placement';

/** Stores the text and position of the app's only tooltip. */
export class ToolTipVM {
  position?: IToolTipPosition = undefined;
  title?: string = undefined;
  pointerPosition?: EToolTipPointerPosition = undefined;

  constructor() {
    makeAutoObservable(this, { position: observableRef }, { autoBind: true });
  }

  show(position: IToolTipPosition, pointerPosition: EToolTipPointerPosition, title: string) {
    this.position = position;
    this.pointerPosition = pointerPosition;
    this.title = title;
  }

  close() {
    this.position = undefined;
    this.pointerPosition = undefined;
    this.title = undefined;
  }
}

export const IToolTipVMTid = createToken<ToolTipVM>('IToolTipVMTid');
