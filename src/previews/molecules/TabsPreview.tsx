import { useMemo, useState } from 'react';
import { VirtualGameVendor } from '@/core/wire';
import { ETabsType, type TabEntry, Tabs, TabsVM } from '@/ui/controls/tabs';
import { GroupTitle, Row, Sample } from '../Sample';

const games: TabEntry[] = [
  { id: VirtualGameVendor.BetGames, textLabel: 'bet games' },
  { id: VirtualGameVendor.LiveGames, textLabel: 'live games' },
];

const WITHOUT_SPORT = [106, 135, 136, 137, 145, 146, 173];
const sports: TabEntry[] = Array.from({ length: 90 }, (_, index) => 100 + index)
  .filter((id) => !WITHOUT_SPORT.includes(id))
  .map((id) => ({ id: String(id) }));

const useHeldTabs = (tabs: readonly TabEntry[], first: TabEntry['id']) => {
  const [active, setActive] = useState(first);
  return useMemo(() => new TabsVM(tabs, active, setActive), [tabs, active]);
};

export const TabsPreview = () => {
  const round = useHeldTabs(games, VirtualGameVendor.BetGames);
  const sport = useHeldTabs(sports, '100');
  return (
    <Sample>
      <GroupTitle text="ROUND TAB" position="left" />
      <Row style={{ justifyContent: 'flex-start' }}>
        <Tabs type={ETabsType.ROUND} vm={round} />
      </Row>
      <GroupTitle text="SPORT" position="left" />
      <Tabs type={ETabsType.SPORT} vm={sport} />
    </Sample>
  );
};
