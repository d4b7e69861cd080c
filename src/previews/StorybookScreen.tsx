import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { HomeHeader } from '@/event-lists/home/header/HomeHeader';
import { IHomeHeaderVMTid } from '@/event-lists/home/header/home-header-vm';
import { Text } from '@/platform/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { AtomsPreview } from './atoms/AtomsPreview';
import { HapticFeedback } from './HapticFeedback';
import { MoleculesPreview } from './molecules/MoleculesPreview';
import { ThemeAndLanguage } from './ThemeAndLanguage';

/** The gallery of the app's components, with sample data. */
const Storybook = observer(() => {
  const styles = getStyleStorybook(useTokenSubTheme());
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        💧 Atoms
      </Text>
      <AtomsPreview />
      <Text role="heading" style={styles.title}>
        💦 Molecules
      </Text>
      <MoleculesPreview />
      <HapticFeedback />
    </ScrollView>
  );
});

export const StorybookScreen = observer(() => (
  <>
    <HomeHeader />
    <View style={[styles.page, { paddingTop: useInject(IHomeHeaderVMTid).height }]}>
      <ThemeAndLanguage />
      <Storybook />
    </View>
  </>
));

const getStyleStorybook = makeStyleSheetFromTheme(({ Native }) => ({
  content: { paddingBottom: 35 },
  title: { marginTop: 30, marginLeft: 8, fontSize: 50, fontWeight: '700', color: Native.Text },
}));

const styles = StyleSheet.create({ page: { flex: 1 } });
