import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { useInject } from '@/core/ioc';
import { CoveredContent } from '@/platform/covered-content';
import { IModalVMTid } from './modal/modal-vm';
import { IBottomPanelVMTid } from './panel/bottom-panel-vm';
import { IToolTipVMTid } from './tooltip/tool-tip-vm';

/**
 * Contains the app's screens. While a panel, modal or tooltip covers them, keyboards and screen readers can't reach
 * them.
 */
export const BeneathOverlays = observer(({ children }: PropsWithChildren) => {
  const panel = useInject(IBottomPanelVMTid);
  const modal = useInject(IModalVMTid);
  const toolTip = useInject(IToolTipVMTid);
  const isCovered = !!panel.Component || !!modal.component || !!toolTip.title;
  return <CoveredContent isCovered={isCovered}>{children}</CoveredContent>;
});
