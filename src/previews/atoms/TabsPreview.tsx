import { useState } from 'react';
import { ETabsSkeletonType, ETabsType, TabSport, Tabs, TabsSkeleton, TabsVM } from '@/ui/controls/tabs';
import { doNothing, GroupTitle, Row, Sample } from '../Sample';
import { football, games } from '../samples/tabs';

const makeTabs = () => ({
  common: new TabsVM(
    [
      { id: 'line', translationLabel: 'line' },
      { id: 'live', translationLabel: 'live' },
    ],
    'line',
  ),
  round: new TabsVM(games, games[0]?.id),
  segmented: new TabsVM(
    [
      { id: 'Deposit', translationLabel: 'top up' },
      { id: 'Withdraw', translationLabel: 'withdrawal' },
    ],
    'Deposit',
  ),
});

export const TabsPreview = () => {
  const [{ common, round, segmented }] = useState(makeTabs);
  return (
    <Sample>
      <GroupTitle text="COMMON" position="left" />
      <Tabs type={ETabsType.COMMON} vm={common} />
      <GroupTitle text="ROUND TAB" position="left" />
      <Row position="left">
        <Tabs type={ETabsType.ROUND} vm={round} />
      </Row>
      <GroupTitle text="SEGMENTED" position="left" />
      <Tabs type={ETabsType.SEGMENTED} vm={segmented} />
      <GroupTitle text="SPORT" position="left" />
      <Row position="left">
        <TabSport el={football} isActive hasBackground onPress={doNothing} />
        <TabSport el={football} isActive={false} onPress={doNothing} />
      </Row>
      <GroupTitle text="SKELETONS" position="left" />
      <TabsSkeleton type={ETabsSkeletonType.COMMON} />
      <Row position="left">
        <TabsSkeleton type={ETabsSkeletonType.ROUND} />
        <TabsSkeleton type={ETabsSkeletonType.SPORT} />
      </Row>
      <TabsSkeleton type={ETabsSkeletonType.SEGMENTED} />
    </Sample>
  );
};
