export { actionEndSlot } from './action-end-slot';
export { Modal } from './Modal';
export { EModalActionButtonType, ModalAction } from './ModalAction';
export { EModalTypes, type IModalContent, IModalVMTid, MODAL_TITLE, ModalVM } from './modal-vm';
