import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import dark from '@/assets/images/themes/dark.png';
import light from '@/assets/images/themes/light.png';
import { useInject } from '@/core/ioc';
import { LayoutTheme } from '@/core/wire';
import { drawing } from '@/icons/frame';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { CheckMarkRadioVM, RadioGroup } from '@/ui/controls/radio';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { LabelWrapper } from '../settings-rows/LabelWrapper';
import { type Sketch, sketchOf } from './theme-sketch';

const themeDrawing = (left: Sketch, right: Sketch) => {
  const { frame, shapes } = sketchOf(left, right);
  return drawing(84, 132, [[frame, 'Content.Primary', undefined, ({ isActive }) => isActive], ...shapes]);
};

const LightTheme = themeDrawing('light', 'light');
const DarkTheme = themeDrawing('dark', 'dark');
/** A picture that is half light and half dark. It stands for the setting that the app follows the device's theme. */
const SystemTheme = themeDrawing('light', 'dark');

/**
 * The themes that the user can choose from. `Drawing` shows what a theme looks like if the feature flag
 * `PROFILE_APPEARANCE` is on. Otherwise, the picture `preview` does.
 */
const ThemesList = [
  { id: LayoutTheme.Light, nameLocale: 'light theme by single word', Drawing: LightTheme, preview: light },
  { id: LayoutTheme.Dark, nameLocale: 'dark theme by single word', Drawing: DarkTheme, preview: dark },
  { id: LayoutTheme.Unknown, nameLocale: 'systemic', Drawing: SystemTheme, preview: undefined },
] as const;

export const ThemeSettings = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { currentSubTheme, toggle } = useInject(ISubThemeServiceTid);
  const elements = ThemesList.map(({ id, nameLocale, Drawing, preview }) => ({
    id,
    label: get(nameLocale),
    ImageComponent: <Drawing isActive={id === currentSubTheme} />,
    preview,
  }));
  const vm = new CheckMarkRadioVM({
    activeId: currentSubTheme,
    onChange: (theme) => toggle(theme as LayoutTheme),
  });
  return (
    <LabelWrapper label={get('application theme')} wrapperStyle={styles.block}>
      <RadioGroup vm={vm} elements={elements} wrapperType="Image" listType="Horizontal" labelType="Big" />
    </LabelWrapper>
  );
});

const styles = StyleSheet.create({ block: { paddingVertical: 16 } });
