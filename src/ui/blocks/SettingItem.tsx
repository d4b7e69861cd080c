import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Toggle, type ToggleVM } from '@/ui/controls/toggle';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

export interface SettingRow {
  title: TextKey;
  /** Hidden if the feature flag `PROFILE_MAIN` is on, except in rows with a switch. */
  subtitle?: string;
  press?: () => void;
  /** Turns the row into a switch. Only the switch can be pressed then, so `press` is ignored. */
  toggle?: ToggleVM;
  iconName?: IconName;
  /** The elements of the row append ".title", ".subtitle" and ".toggle" to this id. */
  testID?: string;
}

interface SettingItemProps extends SettingRow {
  containerStyle?: StyleProp<ViewStyle>;
}

const partId = (testID: string | undefined, part: string) => testID && `${testID}.${part}`;

const Label = observer(({ title, subtitle, iconName, testID }: SettingRow) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Content } = useTokenSubTheme();
  return (
    <View style={styles.label}>
      {iconName && <Icon name={iconName} size={20} color={Content.Primary} />}
      <View style={styles.texts}>
        <TextComponent
          text={get(title)}
          size="m14"
          weightType="semibold"
          height="m"
          position="left"
          color={Content.Primary}
          testID={partId(testID, 'title')}
        />
        {!!subtitle && (
          <TextComponent
            text={subtitle}
            size="s12"
            height="s"
            position="left"
            color={Content.Secondary}
            testID={partId(testID, 'subtitle')}
          />
        )}
      </View>
    </View>
  );
});

/** One row of a settings list. It has a switch, opens something when pressed, or only shows a text. */
export const SettingItem = observer(({ containerStyle, ...row }: SettingItemProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Content } = useTokenSubTheme();
  const { title, press, toggle, testID } = row;
  const style = [styles.row, containerStyle];

  if (toggle) {
    return (
      <View style={style}>
        <Label {...row} />
        <Toggle vm={toggle} accessibilityLabel={get(title)} testID={partId(testID, 'toggle')} />
      </View>
    );
  }
  const isFlat = globalConfig.FEATURE_FLAGS.PROFILE_MAIN;
  const content = (
    <>
      <Label {...row} subtitle={isFlat ? undefined : row.subtitle} />
      {!isFlat && !!press && <Icon name="ChevronRight" color={Content.Secondary} />}
    </>
  );
  if (!press) return <View style={style}>{content}</View>;
  return (
    <Touchable role="button" fades onPress={press} style={style}>
      {content}
    </Touchable>
  );
});

export const SettingItems = ({ items = [] }: { items?: readonly SettingRow[] }) =>
  items.map(({ title, subtitle, press, toggle, iconName, testID }) => (
    <SettingItem key={title} {...{ title, subtitle, press, toggle, iconName, testID }} />
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
