import { observer } from 'mobx-react-lite';
import { useReducer } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import first from '@/assets/images/app-icons/ic_launcher.png';
import second from '@/assets/images/app-icons/ic_launcher2.png';
import third from '@/assets/images/app-icons/ic_launcher3.png';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { RadioGroup, RadioVM } from '@/ui/controls/radio';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { LabelWrapper } from '../settings-rows/LabelWrapper';
import { EIcons, IChangeAppIconServiceTid } from './change-app-icon-service';

const icons: { id: EIcons; preview: ImageSourcePropType }[] = [
  { id: EIcons.Icon1, preview: first },
  { id: EIcons.Icon2, preview: second },
  { id: EIcons.Icon3, preview: third },
];

const IconChoice = observer(({ title }: { title: string }) => {
  const { currentIcon, changeAppIcon } = useInject(IChangeAppIconServiceTid);
  const styles = getStyleAppIconPicker(useTokenSubTheme());
  // Re-render after each change, so that the picker marks the current icon again if the system has refused the new one.
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  const choose = async (icon: string) => {
    await changeAppIcon(icon);
    rerender();
  };
  return (
    <RadioGroup
      vm={new RadioVM({ activeId: currentIcon, onChange: choose })}
      elements={icons.map((icon, index) => ({ ...icon, accessibilityLabel: `${title} ${index + 1}` }))}
      wrapperType="Icon"
      listType="Horizontal"
      listContainerStyle={styles.icons}
    />
  );
});

/** Lets the user choose the app's icon on the phone's home screen. */
export const AppIconPicker = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleAppIconPicker(tokens);
  const title = get('application icon');
  if (globalConfig.FEATURE_FLAGS.PROFILE_APPEARANCE)
    return (
      <LabelWrapper label={title} wrapperStyle={styles.block}>
        <IconChoice title={title} />
      </LabelWrapper>
    );
  return (
    <View style={styles.plain}>
      <TextComponent
        text={title}
        size="s12"
        weightType="semibold"
        height="s"
        position="left"
        color={tokens.Content.Secondary}
      />
      <IconChoice title={title} />
    </View>
  );
});

export const getStyleAppIconPicker = makeStyleSheetFromTheme(() => ({
  block: { padding: 16 },
  plain: { gap: 12 },
  icons: { justifyContent: 'flex-start', gap: 16 },
}));
