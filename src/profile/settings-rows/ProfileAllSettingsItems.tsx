import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Toggle } from '@/ui/controls/toggle';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import {
  type EProfileAllSettingsMapping,
  type ProfileAllSettingsRow,
  useProfileAllSettingsMapping,
} from './useProfileAllSettingsMapping';

interface ProfileAllSettingsItemProps extends ProfileAllSettingsRow {
  isDivider: boolean;
}

export const ProfileAllSettingsItem = observer(
  ({ label, subtitle, icon, press, toggle, isDivider }: ProfileAllSettingsItemProps) => {
    const tokens = useTokenSubTheme();
    const styles = getStyleProfileAllSettingsItem(tokens);
    const { Primary, Secondary } = tokens.Content;
    const line = (
      <View style={[styles.line, isDivider && styles.divider]}>
        {icon && <Icon name={icon} size={20} color={Primary} />}
        <View style={styles.texts}>
          <TextComponent
            text={label}
            size="m14"
            weightType="semibold"
            height="m"
            position="left"
            color={Primary}
          />
          {!toggle && !!subtitle && (
            <TextComponent text={subtitle} size="s12" height="s" position="left" color={Secondary} />
          )}
        </View>
        {toggle ? (
          <Toggle vm={toggle} accessibilityLabel={label} />
        ) : (
          press && <Icon name="ChevronRight" size={20} color={Secondary} />
        )}
      </View>
    );
    // Rows without an action, and rows with a switch, aren't buttons.
    if (toggle || !press) return line;
    return (
      <Touchable role="button" fades onPress={press}>
        {line}
      </Touchable>
    );
  },
);

export const ProfileAllSettingsItems = ({ items = [] }: { items?: readonly ProfileAllSettingsRow[] }) =>
  items.map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places, but labels change with the language
    <ProfileAllSettingsItem key={index} {...item} isDivider={index < items.length - 1} />
  ));

export const SettingsGroup = observer(({ group }: { group: EProfileAllSettingsMapping }) => (
  <ProfileAllSettingsItems items={useProfileAllSettingsMapping(group)} />
));

export const getStyleProfileAllSettingsItem = makeStyleSheetFromTheme(({ Divider }) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginHorizontal: 16,
    paddingVertical: 8,
  },
  divider: { borderBottomWidth: 1, borderBottomColor: Divider.Primary },
  texts: { flex: 1 },
}));
