import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { BottomPanelTypes, IBottomPanelVMTid } from '@/ui/overlays/panel';

/** Whether the user sees what is written under the stakes: on the slip's screen or in the fast panel. */
export const isStakeFieldOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.BasketModal ||
  container.get(IBottomPanelVMTid).Component === BottomPanelTypes.FastOrdinar;
