import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { BottomPanelTypes, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { useTokenSubTheme } from '@/ui/theme';

/**
 * Returns a function that opens a panel for adding a favourite stake. In the bet slip, this panel replaces the
 * settings. The settings appear again when this panel closes.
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
