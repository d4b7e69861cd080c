import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { BottomPanelTypes, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { useTokenSubTheme } from '@/ui/theme';

/**
 * Returns a function that opens the panel in which the user adds a favourite stake. If the bet slip is open, the panel
 * with its settings appears again afterwards.
 */
export const useOpenAmountPanel = () => {
  const { openPanel } = useInject(IBottomPanelVMTid);
  const navigation = useInject(INavigationServiceTid);
  const backgroundColor = useTokenSubTheme().Surface.BgPrimaryElevation;
  return () => {
    const isInSlip = navigation.currentRoute?.name === CommonScreenName.BasketModal;
    openPanel({
      component: BottomPanelTypes.FavoriteAmountPanel,
      backgroundColor,
      runOnlyBefore: isInSlip,
      beforeClose: isInSlip
        ? () => openPanel({ component: BottomPanelTypes.BasketSettings, backgroundColor })
        : undefined,
    });
  };
};
