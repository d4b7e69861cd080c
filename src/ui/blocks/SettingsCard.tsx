import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { globalConfig } from '@/core/config';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

interface SettingsCardProps {
  settingItems: ReactNode;
  /** The card has a header only if `label` and `icon` are both given and the feature flag `PROFILE_MAIN` is off. */
  label?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const SettingsCard = observer(({ settingItems, label, icon, style, testID }: SettingsCardProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleSettingsCard(tokens);
  const hasHeader = !globalConfig.FEATURE_FLAGS.PROFILE_MAIN && !!label && !!icon;
  return (
    <View style={style} testID={testID}>
      <View style={styles.card}>
        {hasHeader && (
          <View style={styles.header}>
            {icon}
            <TextComponent
              text={label}
              size="l16"
              weightType="bold"
              position="left"
              color={tokens.Content.Primary}
              style={styles.label}
              testID={testID && `${testID}.title`}
            />
          </View>
        )}
        {settingItems}
      </View>
    </View>
  );
});

interface SettingIconProps {
  backgroundColor: string;
  iconName: IconName;
  testID?: string;
}

/** A coloured badge for the header of `SettingsCard`. */
export const SettingIcon = observer(({ backgroundColor, iconName, testID }: SettingIconProps) => {
  const tokens = useTokenSubTheme();
  return (
    <View style={[getStyleSettingIcon(tokens).badge, { backgroundColor }]} testID={testID}>
      <Icon name={iconName} size={12} color={tokens.Content.PermanentWhite} />
    </View>
  );
});

export const getStyleSettingsCard = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { paddingVertical: 8, borderRadius: 16, backgroundColor: Surface.BgTertiary },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  label: { flexShrink: 1 },
}));

export const getStyleSettingIcon = makeStyleSheetFromTheme(() => ({
  badge: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
}));
