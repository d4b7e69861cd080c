import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { CHIP_HEIGHT, getStyleChip } from './styles';

const ICON_CHIP_WIDTH = 40;

/** A custom icon requires a label for screen readers. */
type FilterIcon =
  { iconName?: undefined; accessibilityLabel?: string } | { iconName: IconName; accessibilityLabel: string };

type FilterProps = FilterIcon & {
  onPress?: () => void;
  isActive?: boolean;
  /** The text of the chip. A chip without a title shows an icon instead. */
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Keeps the focus, and so the keyboard, on the current field when the chip is pressed. */
  keepsFocus?: boolean;
};

export const Filter = observer(
  ({
    onPress,
    isActive = false,
    title,
    iconName = 'Top',
    accessibilityLabel,
    containerStyle,
    keepsFocus,
  }: FilterProps) => {
    const { get } = useInject(ILocalizationServiceTid);
    const styles = getStyleChip(useTokenSubTheme());
    const { color } = isActive ? styles.activeText : styles.inactiveText;
    return (
      <Touchable
        role="button"
        aria-label={accessibilityLabel ?? (title || get('top'))}
        accessibilityState={{ selected: isActive }}
        aria-pressed={isActive}
        height={CHIP_HEIGHT}
        width={title ? undefined : ICON_CHIP_WIDTH}
        fades
        keepsFocus={keepsFocus}
        onPress={onPress}
        style={[styles.chip, containerStyle, isActive ? styles.active : styles.inactive]}
      >
        {title ? (
          <TextComponent text={title} size="s12" weightType="semibold" height="s" color={color} />
        ) : (
          <Icon name={iconName} size={16} isActive={isActive} color={color} />
        )}
      </Touchable>
    );
  },
);
