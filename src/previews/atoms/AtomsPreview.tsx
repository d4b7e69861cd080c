import { BannersPreview } from './BannersPreview';
import { ButtonsPreview } from './ButtonsPreview';
import { CheckboxesPreview } from './CheckboxesPreview';
import { CountersPreview } from './CountersPreview';
import { DatePickerPreview } from './DatePickerPreview';
import { FilterSelectPreview } from './FilterSelectPreview';
import { FiltersPreview } from './FiltersPreview';
import { KeyboardButtonPreview } from './KeyboardButtonPreview';
import { KeyboardPreview } from './KeyboardPreview';
import { LinksPreview } from './LinksPreview';
import { LiveStatusPreview } from './LiveStatusPreview';
import { LoadersPreview } from './LoadersPreview';
import { MarketPreview } from './MarketPreview';
import { PassPointsPreview } from './PassPointsPreview';
import { RadiosPreview } from './RadiosPreview';
import { ShadowsPreview } from './ShadowsPreview';
import { SportIconsPreview } from './SportIconsPreview';
import { TabsPreview } from './TabsPreview';
import { TagsPreview } from './TagsPreview';
import { TextsPreview } from './TextsPreview';
import { TogglesPreview } from './TogglesPreview';
import { ToolTipPreview } from './ToolTipPreview';

export const AtomsPreview = () => (
  <>
    <TogglesPreview />
    <BannersPreview />
    <ButtonsPreview />
    <CountersPreview />
    <FiltersPreview />
    <FilterSelectPreview />
    <KeyboardPreview />
    <LiveStatusPreview />
    <PassPointsPreview />
    <TabsPreview />
    <TagsPreview />
    <LinksPreview />
    <ToolTipPreview />
    <MarketPreview />
    <KeyboardButtonPreview />
    <CheckboxesPreview />
    <RadiosPreview />
    <DatePickerPreview />
    <TextsPreview />
    <SportIconsPreview />
    <ShadowsPreview />
    <LoadersPreview />
  </>
);
