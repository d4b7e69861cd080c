import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { ERoundButtonType, RoundButton } from '@/ui/buttons';
import { NavBar, NavigationBack } from '@/ui/header';
import { ProfileHeader } from '@/ui/header/ProfileHeader';
import { Icon } from '@/ui/icon';
import { NavigationRightBlock, NavigationTitleHeader, TitleHeader } from '@/ui/screen';
import { TextComponent } from '@/ui/text';
import { colors, useTokenSubTheme } from '@/ui/theme';
import { doNothing, Sample, SampleTitle } from '../Sample';

const PlusButton = () => (
  <RoundButton
    type={ERoundButtonType.DEFAULT}
    iconName="BigPlus"
    accessibilityLabel="Add"
    onPress={doNothing}
  />
);

const RightBlock = observer(() => {
  const { Content } = useTokenSubTheme();
  if (globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK) {
    return <NavigationRightBlock leftButton={<PlusButton />} rightButton={<PlusButton />} />;
  }
  const plus = <Icon name="BigPlus" color={Content.Secondary} accessibilityLabel="Add" onPress={doNothing} />;
  return (
    <View style={styles.olderRight}>
      {plus}
      {plus}
    </View>
  );
});

const left = <NavigationBack title="Label" />;
const center = <NavigationTitleHeader title="Label" />;
const right = <RightBlock />;

const bars: Parameters<typeof NavBar>[0][] = [
  { leftComponent: left, centerComponent: center, rightComponent: right, background: true },
  { leftComponent: left, centerComponent: center, rightComponent: right, background: true, line: true },
  { leftComponent: left, centerComponent: center, rightComponent: right },
  { centerComponent: center, rightComponent: right },
  { leftComponent: left, centerComponent: center },
  { centerComponent: center },
  { leftComponent: left },
  { leftComponent: left, centerComponent: center, rightComponent: right },
  {
    leftComponent: <NavigationBack />,
    centerComponent: <NavigationTitleHeader title="Изменение личных данных" />,
  },
  {
    leftComponent: <NavigationBack />,
    centerComponent: <NavigationTitleHeader title="Вывод средств" subtitle="431 244 ₸" />,
  },
  {
    leftComponent: <NavigationBack exit />,
    centerComponent: <NavigationTitleHeader title="Выбор региона" />,
  },
];

export const NavBarPreview = observer(() => {
  const { Content, Surface } = useTokenSubTheme();
  const backgroundColor = globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK
    ? Surface.BgSecondary
    : colors.content.ghost;
  return (
    <Sample>
      <SampleTitle text="NavBar" />
      <View style={[styles.bars, { backgroundColor }]}>
        {bars.map((bar, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change
          <NavBar key={index} {...bar} />
        ))}
      </View>
      <SampleTitle text="Title header" />
      <TitleHeader title="Label" subtitle="Subtitle" />
      <TitleHeader title="Label" />
      <TitleHeader title="Label" subtitle="Subtitle" additionalTitle="Subtitle" />
      <SampleTitle text="Profile header" />
      <ProfileHeader title="Label" canGoBack close />
      <ProfileHeader title="Label" />
      <SampleTitle text="Navigation Title" />
      <TextComponent text="Казахстан. Премьер-лига" size="s12" position="left" color={Content.Light} />
    </Sample>
  );
});

const styles = StyleSheet.create({
  // The negative margin lets the navigation bars fill the width of the screen, as in the app.
  bars: { gap: 10, marginHorizontal: -19, paddingVertical: 8 },
  olderRight: { flexDirection: 'row', gap: 24, width: 72, height: 24 },
});
