import { observer } from 'mobx-react-lite';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { CHIP_HEIGHT, getStyleChip } from './styles';

interface FilterSelectProps {
  title: string;
  /** Opens the list of options. */
  onPress: () => void;
  /** Resets the filter. Called instead of `onPress` while the chip is active, because the chip then shows a cross. */
  onClose?: () => void;
  isActive?: boolean;
}

export const FilterSelect = observer(({ title, onPress, onClose, isActive = false }: FilterSelectProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleChip(tokens);
  return (
    <Touchable
      role="button"
      accessibilityState={{ selected: isActive }}
      aria-pressed={isActive}
      height={CHIP_HEIGHT}
      fades
      onPress={isActive && onClose ? onClose : onPress}
      style={[styles.chip, isActive ? styles.active : styles.inactive]}
    >
      <TextComponent
        text={title}
        size="s12"
        weightType="semibold"
        height="s"
        color={(isActive ? styles.activeText : styles.inactiveText).color}
      />
      <Icon name={isActive ? 'SmallClose' : 'ChevronDown'} color={tokens.Content.Secondary} />
    </Touchable>
  );
});
