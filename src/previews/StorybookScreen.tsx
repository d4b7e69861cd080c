import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { HomeHeader } from '@/event-lists/home/header/HomeHeader';
import { IHomeHeaderVMTid } from '@/event-lists/home/header/home-header-vm';
import { Storybook } from './Storybook';
import { ThemeAndLanguage } from './ThemeAndLanguage';

export const StorybookScreen = observer(() => (
  <>
    <HomeHeader />
    <View style={[styles.page, { paddingTop: useInject(IHomeHeaderVMTid).height }]}>
      <ThemeAndLanguage />
      <Storybook />
    </View>
  </>
));

const styles = StyleSheet.create({ page: { flex: 1 } });
