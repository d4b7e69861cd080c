import { AmountKeyboardPreview } from './AmountKeyboardPreview';
import { AppTextsPreview } from './AppTextsPreview';
import { BasketInputPreview } from './BasketInputPreview';
import { BetCardsPreview } from './BetCardsPreview';
import { BlocksPreview } from './BlocksPreview';
import { CouponCardsPreview } from './CouponCardsPreview';
import { FilterGroupPreview } from './FilterGroupPreview';
import { InputPreview } from './InputPreview';
import { NavBarPreview } from './NavBarPreview';
import { NotificationsPreview } from './NotificationsPreview';
import { OverlaysPreview } from './OverlaysPreview';
import { SearchItemPreview } from './SearchItemPreview';
import { SelectBigPreview } from './SelectBigPreview';
import { SelectPreview } from './SelectPreview';
import { SettingsCardsPreview } from './SettingsCardsPreview';
import { StatsCardsPreview } from './StatsCardsPreview';
import { TabsPreview } from './TabsPreview';
import { TopBarPreview } from './TopBarPreview';
import { TransactionsPreview } from './TransactionsPreview';

export const MoleculesPreview = () => (
  <>
    <TabsPreview />
    <CouponCardsPreview />
    <SearchItemPreview />
    <FilterGroupPreview />
    <InputPreview />
    <BasketInputPreview />
    <NavBarPreview />
    <TopBarPreview />
    <TransactionsPreview />
    <SelectBigPreview />
    <SelectPreview />
    <NotificationsPreview />
    <StatsCardsPreview />
    <AmountKeyboardPreview />
    <SettingsCardsPreview />
    <BetCardsPreview />
    <AppTextsPreview />
    <BlocksPreview />
    <OverlaysPreview />
  </>
);
