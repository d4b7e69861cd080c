import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { Icon, type IconName } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

export const ERoundButtonType = namesOf('DEFAULT', 'INVERSE');
export type ERoundButtonType = keyof typeof ERoundButtonType;

interface RoundButtonProps {
  accessibilityLabel: string;
  /** `INVERSE` is for buttons on a picture. */
  type?: ERoundButtonType;
  iconName?: IconName;
  disabled?: boolean;
  onPress?: () => void;
}

const SIZE = 34;

export const RoundButton = observer(
  ({ accessibilityLabel, type, iconName = 'ChevronLeft', disabled, onPress }: RoundButtonProps) => {
    const { Surface, Content } = useTokenSubTheme();
    const [background, pressedBackground, color] =
      type === ERoundButtonType.DEFAULT
        ? [Surface.ShadowSecondary, Surface.ShadowPrimaryPressed, Content.Primary]
        : [Surface.TransparentSecondary, Surface.TransparentPrimary, Content.PermanentWhite];
    return (
      <Touchable
        role="button"
        aria-label={accessibilityLabel}
        height={SIZE}
        width={SIZE}
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [
          styles.circle,
          { backgroundColor: pressed ? pressedBackground : background },
        ]}
      >
        <Icon name={iconName} size={16} color={color} />
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
