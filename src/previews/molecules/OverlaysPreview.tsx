import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { EModalTypes, IModalVMTid, ModalAction } from '@/ui/overlays/modal';
import { IBottomPanelVMTid, type PanelContentProps, panelContentWith } from '@/ui/overlays/panel';
import { ISnackbarStoreTid } from '@/ui/overlays/snackbar';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { GroupTitle, Row, Sample } from '../Sample';
import { ThemeAndLanguage } from '../ThemeAndLanguage';

/** Buttons that open panels, modals and notifications, also several at a time. */
const Openers = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const { openModal } = useInject(IModalVMTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const { add: addSnackbar } = useInject(ISnackbarStoreTid);

  const showSample = () =>
    openModal({
      modalId: EModalTypes.DeleteBasketEvents,
      component: (
        <ModalAction
          title={get('clear coupon title')}
          subtitle={get('clear coupon desc')}
          buttons={[
            { text: get('delete all events'), type: 'NEGATIVE', icon: 'Trash' },
            { text: get('cancel'), type: 'DEFAULT' },
          ]}
        />
      ),
    });

  return (
    <Row>
      <Button size="S" text="Panel" onPress={() => openPanel({ component: panelContentWith(Panel, {}) })} />
      <Button size="S" text="Modal" onPress={showSample} />
      <Button
        size="S"
        text="Toast"
        onPress={() => addNotification({ type: 'SUCCESS', title: get('bet successfully placed') })}
      />
      <Button
        size="S"
        text="Snackbar"
        onPress={() => addSnackbar({ label: get('event removed from favorites') })}
      />
    </Row>
  );
});

const Panel = observer(({ closePanel }: PanelContentProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <View style={styles.panel}>
      <ThemeAndLanguage />
      <AlertComponent type="SECONDARY" icon="NotificationsBell" title={get('notifications')} />
      <Openers />
      <Button text={get('close')} onPress={closePanel} style={styles.button} />
    </View>
  );
});

export const OverlaysPreview = () => (
  <Sample>
    <GroupTitle text="OVERLAYS" />
    <Openers />
  </Sample>
);

const styles = StyleSheet.create({
  panel: { gap: 24, paddingTop: 12, paddingBottom: 24 },
  button: { marginHorizontal: 16 },
});
