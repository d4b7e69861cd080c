import { useInject } from '@/core/ioc';
import { IModalVMTid } from '@/ui/overlays/modal';
import { IBottomPanelVMTid } from '@/ui/overlays/panel';
import { IToolTipVMTid } from '@/ui/overlays/tooltip';

/** Returns a function that closes all panels, dialogs and tooltips. */
export const useCloseOverlays = () => {
  const panel = useInject(IBottomPanelVMTid);
  const modal = useInject(IModalVMTid);
  const toolTip = useInject(IToolTipVMTid);
  return () => {
    panel.closePanel();
    modal.closeModal();
    toolTip.close();
  };
};
