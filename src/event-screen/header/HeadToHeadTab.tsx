import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { BottomPanelTypes, IBottomPanelVMTid, panelContentWith } from '@/ui/overlays/panel';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

/** Opens a panel with earlier matches of both competitors. The selected tab doesn't change. */
export const HeadToHeadTab = observer(({ matchId }: { matchId: string }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const { PermanentWhite, TransparentSecondary } = useTokenSubTheme().Content;
  return (
    <Touchable
      role="button"
      aria-label={get('head to head')}
      onPress={() =>
        openPanel({ component: panelContentWith(BottomPanelTypes.HeadToHeadPanel, { matchId }) })
      }
      style={styles.area}
    >
      {({ pressed }) => (
        <Icon name="EventH2H" size={24} color={pressed ? PermanentWhite : TransparentSecondary} />
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  area: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
