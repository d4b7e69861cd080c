import { useState } from 'react';
import { VirtualGameVendor } from '@/core/wire';
import { ETabsSkeletonType, ETabsType, TabSport, Tabs, TabsSkeleton, TabsVM } from '@/ui/controls/tabs';
import { doNothing, GroupTitle, Row, Sample } from '../Sample';

const FOOTBALL = { id: '100' };

const makeTabs = () => ({
  common: new TabsVM(
    [
      { id: 'line', translationLabel: 'line' },
      { id: 'live', translationLabel: 'live' },
    ],
    'line',
  ),
  round: new TabsVM(
    [
      { id: VirtualGameVendor.BetGames, textLabel: 'bet games' },
      { id: VirtualGameVendor.LiveGames, textLabel: 'live games' },
    ],
    VirtualGameVendor.BetGames,
  ),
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
      <Row style={{ justifyContent: 'flex-start' }}>
        <Tabs type={ETabsType.ROUND} vm={round} />
      </Row>
      <GroupTitle text="SEGMENTED" position="left" />
      <Tabs type={ETabsType.SEGMENTED} vm={segmented} />
      <GroupTitle text="SPORT" position="left" />
      <Row style={{ justifyContent: 'flex-start' }}>
        <TabSport el={FOOTBALL} isActive hasBackground onPress={doNothing} />
        <TabSport el={FOOTBALL} isActive={false} onPress={doNothing} />
      </Row>
      <GroupTitle text="SKELETONS" position="left" />
      <TabsSkeleton type={ETabsSkeletonType.COMMON} />
      <Row style={{ justifyContent: 'flex-start' }}>
        <TabsSkeleton type={ETabsSkeletonType.ROUND} />
        <TabsSkeleton type={ETabsSkeletonType.SPORT} />
      </Row>
      <TabsSkeleton type={ETabsSkeletonType.SEGMENTED} />
    </Sample>
  );
};
