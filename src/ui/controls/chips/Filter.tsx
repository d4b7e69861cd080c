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

/** An icon of the caller's can't say by itself what it stands for. */
type FilterIcon =
  { iconName?: undefined; accessibilityLabel?: string } | { iconName: IconName; accessibilityLabel: string };

type FilterProps = FilterIcon & {
  onPress?: () => void;
  isActive?: boolean;
  /** Without one the chip shows its icon. */
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** For one beside a field that is typed in. */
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
