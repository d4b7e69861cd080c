import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { Icon, type IconName } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { ButtonBackground } from './BorderGradientVolume';

export const EIconButtonSize = namesOf('L', 'M', 'S');
export type EIconButtonSize = keyof typeof EIconButtonSize;

const IconSize: Record<EIconButtonSize, number> = { L: 20, M: 16, S: 16 };

interface IconButtonProps {
  iconName: IconName;
  size: EIconButtonSize;
  accessibilityLabel: string;
  iconColor?: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const IconButton = observer(
  ({ iconName, size, accessibilityLabel, iconColor, disabled = false, onPress, style }: IconButtonProps) => {
    const { Surface, Content } = useTokenSubTheme();
    const box = boxes[size];
    return (
      <Touchable
        role="button"
        aria-label={accessibilityLabel}
        height={box.height}
        width={box.width}
        disabled={disabled}
        onPress={onPress}
        style={[box, style]}
      >
        {({ pressed }) => (
          <>
            <ButtonBackground
              // The key creates a new background when the theme changes, so that the colour changes without a
              // transition.
              key={Surface.ShadowPrimary}
              borderRadius={box.borderRadius}
              style={{ backgroundColor: pressed ? Surface.ShadowPrimaryPressed : Surface.ShadowPrimary }}
              duration={200}
              easing={pressed ? 'ease-in' : 'ease-out'}
            />
            <Icon
              name={iconName}
              size={IconSize[size]}
              color={iconColor ?? (disabled ? Content.Ghost : Content.Secondary)}
            />
          </>
        )}
      </Touchable>
    );
  },
);

const square = { alignItems: 'center', justifyContent: 'center' } as const;

const boxes = StyleSheet.create({
  L: { ...square, width: 52, height: 52, borderRadius: 12 },
  M: { ...square, width: 40, height: 40, borderRadius: 10 },
  S: { ...square, width: 32, height: 32, borderRadius: 10 },
});
