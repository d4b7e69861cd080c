import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { ETabsType, Tabs, TabsVM } from '@/ui/controls/tabs';

const ALL = 'all';

interface SportTabsProps {
  /** Pass the same array as long as the sports don't change, because a new array creates all tabs again. */
  sportIds: readonly number[];
  /** Undefined means that no tab is selected. */
  activeId: number | typeof ALL | undefined;
  /** Shows the results of this sport, or of all sports if `sportId` is undefined. */
  choose: (sportId?: number) => void;
}

export const SportTabs = ({ sportIds, activeId, choose }: SportTabsProps) => {
  const onPress = useEffectEvent((id: string | number) => choose(id === ALL ? undefined : Number(id)));
  const vm = useMemo(() => {
    const tabs = [ALL, ...sportIds.map(String)].map((id) => ({ id }));
    return new TabsVM(tabs, activeId && String(activeId), onPress, true);
  }, [sportIds, activeId, onPress]);
  return (
    <View style={styles.row}>
      <Tabs type={ETabsType.SPORT} vm={vm} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { paddingTop: 8, paddingLeft: 12 } });
