export { BottomPanel } from './BottomPanel';
export { BottomPanelVM, IBottomPanelVMTid, type IOpenPanelConfig } from './bottom-panel-vm';
export {
  BottomPanelTypes,
  EBottomPanelContent,
  type PanelContentProps,
  panelContentWith,
} from './panel-contents';
export { whenUndisturbed } from './when-undisturbed';
