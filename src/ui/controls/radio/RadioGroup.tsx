import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { Alert, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { isAndroid } from '@/platform/operating-system';
import { TextComponent, type TextComponentProps } from '@/ui/text';
import {
  colors,
  makeStyleSheetFromTheme,
  makeSubThemeTable,
  useSubTheme,
  useTokenSubTheme,
} from '@/ui/theme';
import { Picture } from '../../picture';
import { Touchable } from '../../touchable';
import { CheckMarkRadio } from './CheckMarkRadio';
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

/** An option for the app's launcher icon. On Android, the user must confirm the change, because it restarts the app. */
const IconWrapper = observer(({ id, vm, preview, label, accessibilityLabel }: RadioWrapperProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleIconWrapper(tokens);
  const isActive = vm.activeId === id;

  const choose = () => vm.setActiveId(id);
  const press = () => {
    if (isActive) return;
    if (!isAndroid) {
      choose();
      return;
    }
    Alert.alert(get('warning'), get('change icon message'), [
      { text: get('cancel') },
      { text: get('continue'), onPress: choose },
    ]);
  };

  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      aria-label={accessibilityLabel}
      fades
      onPress={press}
      style={styles.column}
    >
      <View style={[styles.ring, isActive && styles.activeRing]}>
        {preview && <Picture source={preview} resizeMode="cover" style={styles.picture} />}
      </View>
      {!!label && (
        <TextComponent
          text={get(label as TextKey)}
          size="s12"
          weightType="normal"
          height="s"
          color={isActive ? tokens.Content.Primary : tokens.Content.Light}
        />
      )}
    </Touchable>
  );
});

const getStyleIconWrapper = makeStyleSheetFromTheme(({ Divider }) => ({
  column: { alignItems: 'center', gap: 8 },
  // The border is always there, so that nothing moves when it becomes visible.
  ring: { padding: 2, borderWidth: 2, borderColor: 'transparent', borderRadius: 20 },
  activeRing: { borderColor: Divider.Accent },
  picture: { width: 60, height: 60, borderRadius: 16 },
}));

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
