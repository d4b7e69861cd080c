import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { Text } from '@/platform/text';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorTokenSet, GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** `PRIMARY` stands for a whole screen, `SECONDARY` for a block in a panel or a list. */
export const EAlertComponentType = namesOf('PRIMARY', 'SECONDARY');
export type EAlertComponentType = keyof typeof EAlertComponentType;

export const EIconType = namesOf('NEUTRAL', 'POSITIVE', 'NEGATIVE');
export type EIconType = keyof typeof EIconType;

interface AlertComponentProps {
  type: EAlertComponentType;
  title: string;
  subtitle?: string;
  icon?: IconName;
  iconType?: EIconType;
  containerStyle?: StyleProp<ViewStyle>;
  bottomComponent?: ReactNode;
}

const badgeColors = ({ Content, Surface }: ColorTokenSet) => ({
  NEUTRAL: { icon: Content.Primary, backgroundColor: Surface.ShadowPrimary },
  POSITIVE: { icon: GlobalColors.Green[60], backgroundColor: GlobalColors.Green[15] },
  NEGATIVE: { icon: GlobalColors.Red[60], backgroundColor: GlobalColors.Red[15] },
});

/** Says why there is nothing else to see. */
export const AlertComponent = observer(
  ({
    type,
    title,
    subtitle,
    icon,
    iconType = 'NEUTRAL',
    containerStyle,
    bottomComponent,
  }: AlertComponentProps) => {
    const tokens = useTokenSubTheme();
    const styles = getStyleAlertComponent(tokens);
    const isPrimary = type === 'PRIMARY';
    const badge = badgeColors(tokens)[iconType];
    return (
      <View style={[styles.block, containerStyle]}>
        {icon && (
          <View
            style={[
              styles.badge,
              isPrimary ? styles.badgePrimary : styles.badgeSecondary,
              { backgroundColor: badge.backgroundColor },
            ]}
          >
            <Icon name={icon} size={36} color={badge.icon} />
          </View>
        )}
        <Text role="heading" style={[styles.title, isPrimary ? styles.titlePrimary : styles.titleSecondary]}>
          {title}
        </Text>
        {!!subtitle && (
          <Text style={[styles.subtitle, isPrimary ? styles.subtitlePrimary : styles.subtitleSecondary]}>
            {subtitle}
          </Text>
        )}
        {bottomComponent}
      </View>
    );
  },
);

const getStyleAlertComponent = makeStyleSheetFromTheme(({ Content }) => ({
  // In a browser `flex`, be it 0 or 1, may leave a block without any height and its texts over the next one.
  block: { flex: 1, minHeight: 'auto', alignItems: 'center' },
  badge: { padding: 22, borderRadius: 28 },
  badgePrimary: { marginBottom: 28 },
  badgeSecondary: { marginBottom: 20 },
  title: { fontWeight: '700', textAlign: 'center', color: Content.Primary },
  titlePrimary: { fontSize: 26, lineHeight: 32 },
  titleSecondary: { fontSize: 22, lineHeight: 28 },
  subtitle: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '400',
    textAlign: 'center',
    color: Content.SecondaryNew,
  },
  subtitlePrimary: { marginTop: 6 },
  subtitleSecondary: { marginTop: 4 },
}));
