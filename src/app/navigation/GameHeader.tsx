import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { TopBar } from '@/ui/header';

/** The header above games of other vendors, which have no back button of their own. */
export const GameHeader = observer(() => (
  <View style={{ paddingTop: useInject(ILayoutServiceTid).insets.top }}>
    <TopBar back />
  </View>
));
