import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { FormModel } from '../form';

const { primary } = colors;

const checkbox: ViewStyle = {
  width: 14,
  height: 14,
  borderWidth: 1,
  borderColor: primary[90],
  borderRadius: 2,
  alignItems: 'center',
  justifyContent: 'center',
};

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' };
const separator: ViewStyle = { width: '100%', height: 1, backgroundColor: primary[5] };

const CheckboxSubTheme = makeSubThemeTable(
  {
    row,
    checkbox,
    checkboxActive: { ...checkbox, backgroundColor: primary[90] },
    colorIcon: (_isActive: boolean): string => primary[0],
    text: { marginLeft: 8 },
    separator,
  },
  {
    checkbox: { borderColor: primary[0], backgroundColor: primary[0] },
    checkboxActive: { borderColor: primary[0], backgroundColor: primary[0] },
    colorIcon: (isActive) => (isActive ? primary[100] : primary[0]),
    separator: { backgroundColor: primary[85] },
  },
);

interface CheckboxElement<Value> {
  value: Value;
  label: string;
}

interface CheckboxGroupProps<Value> {
  /** Labels must be unique, because they serve as keys. */
  elements: readonly CheckboxElement<Value>[];
  /** The initially checked values. Later changes of this prop have no effect. */
  checked: readonly ({ value: Value } | null | undefined)[];
  onPress: (selected: CheckboxElement<Value>[]) => void;
  title?: string;
  container?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  isSeparate?: boolean;
  checkboxStyle?: StyleProp<ViewStyle>;
  /** Shown next to every checkbox instead of its label. */
  customText?: ReactNode;
  /**
   * A form that stores the choice. Each row has a field named after its label, which contains the label if the row is
   * checked, and is empty otherwise.
   */
  control?: FormModel;
}

export const CheckboxGroup = observer(
  <Value,>({
    elements,
    checked,
    onPress,
    title,
    container = false,
    containerStyle,
    isSeparate = true,
    checkboxStyle,
    customText,
    control,
  }: CheckboxGroupProps<Value>) => {
    const [active, setActive] = useState(() => checked.flatMap((entry) => (entry ? [entry.value] : [])));
    const theme = useSubTheme(CheckboxSubTheme);

    const toggle = (pressed: Value) => {
      const next = active.includes(pressed)
        ? active.filter((value) => value !== pressed)
        : [...active, pressed];
      setActive(next);
      for (const { value, label } of elements) control?.type(label, next.includes(value) ? label : '');
      onPress(elements.filter(({ value }) => next.includes(value)));
    };

    return (
      <View style={[container && styles.margins, containerStyle]}>
        {!!title && <TextComponent text={title} size="l16" weightType="bold" position="left" />}
        {elements.map(({ value, label }) => {
          const isActive = active.includes(value);
          return (
            <Fragment key={label}>
              <Touchable
                role="checkbox"
                aria-checked={isActive}
                aria-label={label}
                height={ROW_HEIGHT}
                fades
                onPress={() => toggle(value)}
                style={[theme.row, checkboxStyle]}
              >
                <View style={isActive ? theme.checkboxActive : theme.checkbox}>
                  <Icon name="Check" color={theme.colorIcon(isActive)} />
                </View>
                <View style={[theme.text, styles.text]}>
                  {customText ?? <TextComponent text={label} size="s12" height="s" position="left" />}
                </View>
              </Touchable>
              {isSeparate && <View style={theme.separator} />}
            </Fragment>
          );
        })}
      </View>
    );
  },
);

const ROW_HEIGHT = 16;

const styles = StyleSheet.create({ margins: { marginHorizontal: 16 }, text: { flexShrink: 1 } });
