import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { LayoutTheme } from '@/core/wire';
import { LocaleCode } from '@/localization/locale-code';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ETabsType, type TabEntry, Tabs, TabsVM } from '@/ui/controls/tabs';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';

const themes: (TabEntry & { id: LayoutTheme })[] = [
  { id: LayoutTheme.Light, translationLabel: 'light theme by single word' },
  { id: LayoutTheme.Dark, translationLabel: 'dark theme by single word' },
  { id: LayoutTheme.Unknown, translationLabel: 'systemic' },
];

interface SwitchProps<Id> {
  options: readonly (TabEntry & { id: Id })[];
  current: Id | undefined;
  choose: (id: Id) => void;
}

const Switch = <Id extends string>({ options, current, choose }: SwitchProps<Id>) => {
  const press = (pressed: TabEntry['id']) => {
    const option = options.find(({ id }) => id === pressed);
    if (option) choose(option.id);
  };
  return <Tabs type={ETabsType.SEGMENTED} vm={new TabsVM(options, current, press, true)} />;
};

/** Lets the user change the theme and the language of the whole app. */
export const ThemeAndLanguage = observer(() => {
  const { currentSubTheme, toggle } = useInject(ISubThemeServiceTid);
  const { currentLocale, setLocale, locales } = useInject(ILocalizationServiceTid);
  const languages = Object.values(LocaleCode).map((id) => ({
    id,
    textLabel: locales[id].name,
  }));
  return (
    <View style={styles.switches}>
      <Switch options={themes} current={currentSubTheme} choose={toggle} />
      <Switch options={languages} current={currentLocale} choose={setLocale} />
    </View>
  );
});

const styles = StyleSheet.create({ switches: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 } });
