import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { Icon } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { HeaderTab } from './header-tabs';

interface EventHeaderTabItemProps {
  el: HeaderTab;
  currentActiveTab: EEventTabs;
  onPress: (key: EEventTabs) => void;
}

export const EventHeaderTabItem = observer(({ el, currentActiveTab, onPress }: EventHeaderTabItemProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { PermanentWhite, TransparentSecondary } = useTokenSubTheme().Content;
  const isActive = el.key === currentActiveTab;
  return (
    <Touchable
      role="tab"
      aria-label={get(el.label)}
      aria-selected={isActive}
      fades
      onPress={() => onPress(el.key)}
      style={styles.tab}
    >
      <Icon name={el.icon} color={isActive ? PermanentWhite : TransparentSecondary} />
      {isActive && <View style={[styles.indicator, { backgroundColor: PermanentWhite }]} />}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tab: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  indicator: {
    position: 'absolute',
    bottom: -1,
    left: 0,
    right: 0,
    height: 2,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
});
