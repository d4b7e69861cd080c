import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { Text } from '@/platform/text';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorTokenSet, GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** `PRIMARY` is the layout for a whole screen, `SECONDARY` the one for a block in a panel or a list. */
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

/** Explains with an icon, a title and a subtitle why a screen or block has no other content. */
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
  // In browsers, `flex` can shrink a block to no height, and its texts would cover the next block. `minHeight`
  // prevents this.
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
