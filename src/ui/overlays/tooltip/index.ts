export { EToolTipPointerPosition, type IToolTipPosition } from './placement';
export { ToolTip } from './ToolTip';
export { IToolTipVMTid, ToolTipVM } from './tool-tip-vm';
