import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { RadioVM } from './radio-vm';

export interface RadioMarkProps {
  id: string;
  vm: RadioVM;
  label?: string;
  /** True if a pressable element around this one is the radio button for keyboards and screen readers. */
  isInner?: boolean;
}

export const markRole = (isInner: boolean, isActive: boolean) =>
  isInner
    ? ({ accessible: false, tabIndex: -1 } as const)
    : ({ role: 'radio', 'aria-checked': isActive } as const);

export const CheckMarkRadio = observer(({ id, vm, label, isInner = false }: RadioMarkProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleCheckMarkRadio(tokens);
  const isActive = vm.activeId === id;
  return (
    <Touchable
      {...markRole(isInner, isActive)}
      fades
      onPress={() => vm.setActiveId(id)}
      style={styles.column}
    >
      {!!label && (
        <TextComponent
          text={label}
          size="m14"
          weightType="normal"
          height="m"
          color={isActive ? tokens.Content.Primary : tokens.Content.SecondaryNew}
          textStyle={styles.label}
        />
      )}
      <View style={[styles.mark, isActive && styles.markActive]}>
        {isActive && <Icon name="CheckStatus" size={16} color={tokens.Content.PermanentWhite} />}
      </View>
    </Touchable>
  );
});

export const getStyleCheckMarkRadio = makeStyleSheetFromTheme(({ Divider }) => ({
  column: { alignItems: 'center', gap: 8 },
  label: { textAlign: 'center' },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Divider.Primary,
    borderRadius: 12,
  },
  markActive: { borderColor: GlobalColors.Green[60], backgroundColor: GlobalColors.Green[60] },
}));
