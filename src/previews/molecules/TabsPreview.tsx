import { useMemo, useState } from 'react';
import { ETabsType, type TabEntry, Tabs, TabsVM } from '@/ui/controls/tabs';
import { GroupTitle, Row, Sample } from '../Sample';
import { games } from '../samples/tabs';

const WITHOUT_SPORT = [106, 135, 136, 137, 145, 146, 173];
const sports: TabEntry[] = Array.from({ length: 90 }, (_, index) => 100 + index)
  .filter((id) => !WITHOUT_SPORT.includes(id))
  .map((id) => ({ id: String(id) }));

const useHeldTabs = (tabs: readonly TabEntry[]) => {
  const [active, setActive] = useState(tabs[0]?.id);
  return useMemo(() => new TabsVM(tabs, active, setActive), [tabs, active]);
};

export const TabsPreview = () => {
  const round = useHeldTabs(games);
  const sport = useHeldTabs(sports);
  return (
    <Sample>
      <GroupTitle text="ROUND TAB" position="left" />
      <Row position="left">
        <Tabs type={ETabsType.ROUND} vm={round} />
      </Row>
      <GroupTitle text="SPORT" position="left" />
      <Tabs type={ETabsType.SPORT} vm={sport} />
    </Sample>
  );
};
