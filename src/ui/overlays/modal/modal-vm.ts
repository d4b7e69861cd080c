import { makeAutoObservable, observableRef } from 'mobx';
import type { ReactElement } from 'react';
import { createToken } from '@/core/ioc';
import { namesOf } from '@/core/utils/names-of';
import { closeKeyboard } from '@/platform/keyboard';

export const EModalTypes = namesOf(
  'DeleteBasketEvents',
  'EnableQuickBet',
  'FeedbackModal',
  'CashoutModal',
  'SignupSuccessModal',
);
export type EModalTypes = keyof typeof EModalTypes;

/** The element id of the modal's title, which screen readers read as the name of the modal. */
export const MODAL_TITLE = 'modal-title';

export interface IModalContent {
  component: ReactElement;
  /** Only tells developers which modal a call of `openModal` opens. No code reads this field. */
  modalId: EModalTypes;
}

/** Stores the content of the app's only modal, which covers everything except tooltips and messages. */
export class ModalVM {
  component?: ReactElement = undefined;
  /** Counts the openings, so that each modal gets a new React key even if it has the same content as the last one. */
  openings = 0;

  constructor() {
    makeAutoObservable(this, { component: observableRef }, { autoBind: true });
  }

  openModal({ component }: IModalContent) {
    // Keep the keyboard if a modal is already open, because the user may be typing in the modal.
    if (!this.component) closeKeyboard();
    this.component = component;
    this.openings += 1;
  }

  closeModal() {
    this.component = undefined;
  }
}

export const IModalVMTid = createToken<ModalVM>('IModalVM');
