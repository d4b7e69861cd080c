import { makeAutoObservable, observableRef } from 'mobx';
import type { ReactElement } from 'react';
import { createToken } from '@/core/ioc';
import { namesOf } from '@/core/utils/names-of';

export const EModalTypes = namesOf(
  'DeleteBasketEvents',
  'EnableQuickBet',
  'FeedbackModal',
  'CashoutModal',
  'SignupSuccessModal',
);
export type EModalTypes = keyof typeof EModalTypes;

/** The id of the text by which screen readers call the modal. */
export const MODAL_TITLE = 'modal-title';

export interface IModalContent {
  component: ReactElement;
  /** Tells the reader of the call what it opens. */
  modalId: EModalTypes;
}

/** The one content shown in the middle of the screen, over everything but tooltip and snackbars. */
export class ModalVM {
  component?: ReactElement = undefined;
  /** Tells each content from the one before it, even if they look alike. */
  openings = 0;

  constructor() {
    makeAutoObservable(this, { component: observableRef }, { autoBind: true });
  }

  openModal({ component }: IModalContent) {
    this.component = component;
    this.openings += 1;
  }

  closeModal() {
    this.component = undefined;
  }
}

export const IModalVMTid = createToken<ModalVM>('IModalVM');
