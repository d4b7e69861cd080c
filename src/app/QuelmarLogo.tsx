import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { Icon } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';

/** Shows the app's logo on top of the status bar. If a user shares a screenshot, others see which app it comes from. */
export const QuelmarLogo = observer(() => (
  <View pointerEvents="none" style={[styles.strip, { height: useInject(ILayoutServiceTid).insets.top }]}>
    <View style={styles.chip}>
      <Icon name="QuelmarLogo" />
    </View>
  </View>
));

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: -2,
    width: '100%',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chip: {
    height: 22,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: GlobalColors.$Base[90],
  },
});
