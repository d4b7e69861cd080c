import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { TOAST_OFFSET, ToastNotification } from './ToastNotification';
import { IToastNotificationStoreTid } from './toast-notification-store';

/** The space between the status bar and the message. */
const GAP = 4;

/** Shows the messages of `ToastNotificationStore` at the top of the screen, one after another. */
export const ToastNotificationsList = observer(() => {
  const { notificationConfigs, removed, removeNotification } = useInject(IToastNotificationStoreTid);
  const { insets, hiddenAbove } = useInject(ILayoutServiceTid);
  const [shown] = notificationConfigs;
  if (!shown) return null;
  return (
    <View
      pointerEvents="box-none"
      style={[styles.frame, { top: hiddenAbove + Math.max(0, insets.top + GAP - TOAST_OFFSET) }]}
    >
      <ToastNotification
        key={removed}
        data={shown}
        waiting={notificationConfigs.length - 1}
        afterAnimation={removeNotification}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: 8,
    right: 8,
    zIndex: 3,
    // Make room for the message, which moves down by this distance. Phones ignore touches outside the frame, so a tap on
    // the message would press what lies below it.
    paddingBottom: TOAST_OFFSET,
  },
});
