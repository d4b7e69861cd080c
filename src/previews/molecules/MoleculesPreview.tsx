import { AppTextsPreview } from './AppTextsPreview';
import { BlocksPreview } from './BlocksPreview';
import { InputPreview } from './InputPreview';
import { NavBarPreview } from './NavBarPreview';
import { NotificationsPreview } from './NotificationsPreview';
import { OverlaysPreview } from './OverlaysPreview';
import { SelectBigPreview } from './SelectBigPreview';
import { SelectPreview } from './SelectPreview';
import { SettingsPreview } from './SettingsPreview';
import { StatsPreview } from './StatsPreview';
import { TabsPreview } from './TabsPreview';
import { TopBarPreview } from './TopBarPreview';

export const MoleculesPreview = () => (
  <>
    <TabsPreview />
    <InputPreview />
    <NavBarPreview />
    <TopBarPreview />
    <SelectBigPreview />
    <SelectPreview />
    <NotificationsPreview />
    <AppTextsPreview />
    <BlocksPreview />
    <StatsPreview />
    <SettingsPreview />
    <OverlaysPreview />
  </>
);
