import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HomeHeader } from '@/event-lists/home/header/HomeHeader';
import { useTopBarHeight } from '@/event-lists/home/header/useTopBarHeight';
import { Storybook } from './Storybook';
import { ThemeAndLanguage } from './ThemeAndLanguage';

export const StorybookScreen = observer(() => (
  <>
    <HomeHeader />
    <View style={[styles.page, { paddingTop: useTopBarHeight() }]}>
      <ThemeAndLanguage />
      <Storybook />
    </View>
  </>
));

const styles = StyleSheet.create({ page: { flex: 1 } });
