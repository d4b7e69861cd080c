export { Modal } from './Modal';
export { EModalActionButtonType, ModalAction, registerModalActionRemoval } from './ModalAction';
export { EModalTypes, type IModalContent, IModalVMTid, ModalVM } from './modal-vm';
