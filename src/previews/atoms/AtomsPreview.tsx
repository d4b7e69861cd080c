import { ButtonsPreview } from './ButtonsPreview';
import { CheckboxesPreview } from './CheckboxesPreview';
import { CountersPreview } from './CountersPreview';
import { DatePickerPreview } from './DatePickerPreview';
import { FilterSelectPreview } from './FilterSelectPreview';
import { FiltersPreview } from './FiltersPreview';
import { KeyboardButtonPreview } from './KeyboardButtonPreview';
import { KeyboardPreview } from './KeyboardPreview';
import { LinksPreview } from './LinksPreview';
import { LoadersPreview } from './LoadersPreview';
import { RadiosPreview } from './RadiosPreview';
import { ShadowsPreview } from './ShadowsPreview';
import { SportIconsPreview } from './SportIconsPreview';
import { TabsPreview } from './TabsPreview';
import { TextsPreview } from './TextsPreview';
import { TogglesPreview } from './TogglesPreview';
import { ToolTipPreview } from './ToolTipPreview';

export const AtomsPreview = () => (
  <>
    <TogglesPreview />
    <ButtonsPreview />
    <CountersPreview />
    <FiltersPreview />
    <FilterSelectPreview />
    <KeyboardPreview />
    <KeyboardButtonPreview />
    <TabsPreview />
    <LinksPreview />
    <ToolTipPreview />
    <CheckboxesPreview />
    <RadiosPreview />
    <DatePickerPreview />
    <TextsPreview />
    <SportIconsPreview />
    <ShadowsPreview />
    <LoadersPreview />
  </>
);
