import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { SelectBase, type SelectBaseProps } from './SelectBase';

interface SelectProps extends SelectBaseProps {
  onPress?: () => void;
  /** Adds a line above the first row. All rows have a line below them. */
  isFirst?: boolean;
  /**
   * Each press adds a check mark to the row or removes it. `onPress` is called each time, but isn't told whether the
   * row has a check mark.
   */
  multipleChoice?: boolean;
}

export const Select = observer(
  ({ onPress, isFirst = false, multipleChoice = false, ...content }: SelectProps) => {
    const [isMarked, setIsMarked] = useState(false);
    const { Content, Divider } = useTokenSubTheme();
    return (
      <Touchable
        role={multipleChoice ? 'checkbox' : 'button'}
        aria-checked={multipleChoice ? isMarked : undefined}
        fades
        onPress={() => {
          if (multipleChoice) setIsMarked(!isMarked);
          onPress?.();
        }}
        style={[styles.row, isFirst && styles.firstRow, { borderColor: Divider.Primary }]}
      >
        <SelectBase {...content} />
        {isMarked && <Icon name="CheckMark" size={16} color={Content.Primary} />}
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: '100%',
    minHeight: 44,
    paddingVertical: 12,
    borderBottomWidth: 1,
  },
  firstRow: { borderTopWidth: 1 },
});
