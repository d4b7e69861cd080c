import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { BottomPanelTypes, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { useTokenSubTheme } from '@/ui/theme';

/** Asks for another favourite amount. In the slip the settings, which were open in the same panel, come back then. */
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
