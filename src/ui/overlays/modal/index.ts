export { actionEndPlace } from './action-end-place';
export { Modal } from './Modal';
export { EModalActionButtonType, ModalAction } from './ModalAction';
export { EModalTypes, type IModalContent, IModalVMTid, ModalVM } from './modal-vm';
