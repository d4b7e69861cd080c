import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import type { PanelContentProps } from '@/ui/overlays/panel';
import { ECodePassTypes } from './code-pass-types';

/** The content of a panel that offers to lock the app with a PIN. */
export const EnableCode = observer(({ closePanel }: PanelContentProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const openCodeCreation = () => {
    closePanel();
    navigate(CommonScreenName.CodePassSettings, { codePassType: ECodePassTypes.Create });
  };
  return (
    <View style={styles.content}>
      <AlertComponent
        type="SECONDARY"
        icon="Lock"
        title={get('set up code')}
        subtitle={get('code will be used to access the app')}
      />
      <View style={styles.buttons}>
        <Button text={get('set')} onPress={openCodeCreation} />
        <Button type="SECONDARY" text={get('set up later')} onPress={closePanel} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // The bottom padding is small, because `BottomPanel` adds space below this content for the phone's home bar.
  content: { gap: 32, paddingTop: 28, paddingBottom: 12, paddingHorizontal: 16 },
  buttons: { gap: 12 },
});
