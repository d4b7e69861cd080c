import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { Picture } from '@/ui/picture';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { RadioVM } from './radio-vm';
import type { RadioWrapperProps } from './types';

type ChoiceProps = PropsWithChildren<{ id: string; vm: RadioVM; style?: StyleProp<ViewStyle> }>;

/** The pressable area around an option. All kinds of radio buttons use it. */
const Choice = observer(({ id, vm, style, children }: ChoiceProps) => (
  <Touchable
    role="radio"
    aria-checked={vm.activeId === id}
    fades
    onPress={() => vm.setActiveId(id)}
    style={style}
  >
    {children}
  </Touchable>
));

export const DefaultWrapper = ({ id, vm, children }: RadioWrapperProps) => (
  <Choice id={id} vm={vm} style={layout.full}>
    {children}
  </Choice>
);

const HORIZONTAL_MARGINS = 32;

export const ImageWrapper = observer(({ id, vm, preview, ImageComponent, children }: RadioWrapperProps) => {
  const styles = useSubTheme(subThemeImage);
  const minWidth = (useWindowDimensions().width - HORIZONTAL_MARGINS) / 3;
  return (
    <Choice id={id} vm={vm} style={[layout.picture, { minWidth }]}>
      {globalConfig.FEATURE_FLAGS.PROFILE_APPEARANCE
        ? ImageComponent
        : preview && (
            <View style={[styles.frame, vm.activeId === id && styles.activeFrame]}>
              <Picture source={preview} resizeMode="cover" style={layout.preview} />
            </View>
          )}
      {children}
    </Choice>
  );
});

export const LanguageWrapper = observer(({ id, vm, locale, children }: RadioWrapperProps) => {
  const { locales } = useInject(ILocalizationServiceTid);
  const language = locale && locales[locale];
  return (
    <Choice id={id} vm={vm} style={[layout.ends, useSubTheme(subThemeLangue).row]}>
      <View style={layout.name}>
        {language && <Icon name={language.icon} />}
        <TextComponent text={language?.name} size="m14" weightType="normal" height="m" position="left" />
      </View>
      {children}
    </Choice>
  );
});

export const CardWrapper = observer(({ id, vm, paymentTitle, children }: RadioWrapperProps) => {
  const styles = useSubTheme(subThemeCard);
  return (
    <Choice id={id} vm={vm} style={[layout.endsReversed, styles.row, vm.activeId === id && styles.active]}>
      <TextComponent text={`****${paymentTitle ?? ''}`} size="m14" weightType="semibold" height="m" />
      <View style={layout.half}>{children}</View>
    </Choice>
  );
});

export const ApproveMethodWrapper = observer(
  ({ id, vm, valueApproveMethod = '', children }: RadioWrapperProps) => {
    const { get } = useInject(ILocalizationServiceTid);
    const styles = useSubTheme(subThemeApproveMethodWrapper);
    return (
      <Choice id={id} vm={vm} style={[layout.ends, styles.row, vm.activeId === id && styles.active]}>
        <View style={layout.half}>{children}</View>
        <TextComponent
          text={get(valueApproveMethod as TextKey) || valueApproveMethod}
          size="m14"
          weightType="normal"
          height="m"
          style={layout.value}
        />
      </Choice>
    );
  },
);

const layout = StyleSheet.create({
  full: { width: '100%' },
  picture: { alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  preview: { width: 76, height: 120, borderRadius: 10 },
  ends: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  endsReversed: {
    width: '100%',
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { width: '50%', alignItems: 'flex-start' },
  value: { flexShrink: 1 },
});

const { surface, divider, primary } = colors;

const subThemeImage = makeSubThemeTable(
  {
    frame: { padding: 2, borderWidth: 1, borderColor: 'transparent', borderRadius: 13 },
    activeFrame: { borderColor: primary[90] },
  },
  { activeFrame: { borderColor: primary[0] } },
);

const subThemeLangue = makeSubThemeTable(
  { row: { minHeight: 56, borderBottomWidth: 1, borderBottomColor: divider.primary } },
  { row: { borderBottomColor: divider.primaryDark } },
);

const markedRow = {
  row: { minHeight: 48, paddingHorizontal: 12, borderRadius: 12 },
  active: { backgroundColor: surface.shadowPrimary },
};

const subThemeCard = makeSubThemeTable(markedRow, {
  active: { backgroundColor: surface.shadowPrimaryDark },
});

const subThemeApproveMethodWrapper = makeSubThemeTable(markedRow, {
  active: { backgroundColor: surface.shadowPrimaryDark },
});
