import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { globalConfig } from '@/core/config';
import { TextComponent, type TextComponentProps } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { CheckMarkRadio } from './CheckMarkRadio';
import { IconWrapper } from './IconWrapper';
import { Radio } from './Radio';
import type { RadioVM } from './radio-vm';
import {
  ERadioGroupListType,
  ERadioGroupWrapperType,
  ERadioLabelType,
  type RadioElement,
  type RadioWrapperProps,
} from './types';
import { ApproveMethodWrapper, CardWrapper, DefaultWrapper, ImageWrapper, LanguageWrapper } from './wrappers';

interface RadioGroupProps {
  vm: RadioVM;
  elements: readonly RadioElement[];
  label?: string;
  labelType?: ERadioLabelType;
  listType?: ERadioGroupListType;
  wrapperType?: ERadioGroupWrapperType;
  /** Adds a margin on the left and right. */
  container?: boolean;
  /** The style of the view around the label and the options. */
  listStyle?: StyleProp<ViewStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
  /** True if the group fills the remaining height. */
  listFlex?: boolean;
}

const RadioGroupWrappers: Record<ERadioGroupWrapperType, ComponentType<RadioWrapperProps>> = {
  Default: DefaultWrapper,
  Image: ImageWrapper,
  Language: LanguageWrapper,
  Chips: ImageWrapper,
  Card: CardWrapper,
  ApproveMethod: ApproveMethodWrapper,
  Icon: IconWrapper,
};

const RadioGroupLabelStyles: Record<
  ERadioLabelType,
  Pick<TextComponentProps, 'size' | 'weightType' | 'height'>
> = {
  Big: { size: 'm14', weightType: 'bold', height: 'm' },
  Normal: { size: 's12', weightType: 'normal', height: 'm' },
};

export const RadioGroup = observer(
  ({
    vm,
    elements,
    label,
    labelType = ERadioLabelType.Normal,
    listType = ERadioGroupListType.Vertical,
    wrapperType = ERadioGroupWrapperType.Default,
    container = false,
    listStyle,
    listContainerStyle,
    listFlex = false,
  }: RadioGroupProps) => {
    const { caption } = useSubTheme(theme);
    const Wrapper = RadioGroupWrappers[wrapperType];
    const hasCheckMarks = globalConfig.FEATURE_FLAGS.PROFILE_APPEARANCE;
    return (
      <View style={[styles.full, listFlex && styles.filling]}>
        <View style={[styles.full, container && styles.container, listStyle]}>
          {!!label && (
            <TextComponent
              text={label}
              {...RadioGroupLabelStyles[labelType]}
              position="left"
              color={caption}
              style={styles.label}
            />
          )}
          <View
            role="radiogroup"
            aria-label={label}
            style={[listType === ERadioGroupListType.Horizontal && styles.horizontal, listContainerStyle]}
          >
            {elements.map((element) => {
              const mark = { id: element.id, vm, label: element.label, isInner: true };
              return (
                <Wrapper key={element.id} {...element} vm={vm}>
                  {hasCheckMarks ? (
                    <CheckMarkRadio {...mark} />
                  ) : (
                    <Radio {...mark} image={element.imgSource} />
                  )}
                </Wrapper>
              );
            })}
          </View>
        </View>
      </View>
    );
  },
);

const theme = makeSubThemeTable<{ caption: string }>(
  { caption: colors.primary[90] },
  { caption: colors.primary[0] },
);

const styles = StyleSheet.create({
  full: { width: '100%' },
  filling: { flex: 1 },
  container: { paddingHorizontal: 16 },
  label: { marginBottom: 12 },
  horizontal: { flexDirection: 'row', justifyContent: 'space-around' },
});
