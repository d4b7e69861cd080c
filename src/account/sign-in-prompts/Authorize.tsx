import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { EAuthType } from '@/core/navigation';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import type { IconName } from '@/ui/icon';
import type { PanelContentProps } from '@/ui/overlays/panel';
import { useOpenAuthorization } from './useOpenAuthorization';

interface AuthorizeParameters {
  subtitle?: TextKey;
  icon?: IconName;
}

declare module '@/ui/overlays/panel/panel-contents' {
  interface PanelParameters {
    Authorize: AuthorizeParameters;
  }
}

/** The content of a panel that asks guests to log in or sign up. */
export const Authorize = observer(
  ({
    closePanel,
    subtitle = 'sign in or sign up',
    icon = 'MyBets',
  }: PanelContentProps & AuthorizeParameters) => {
    const { get } = useInject(ILocalizationServiceTid);
    const openAuthorization = useOpenAuthorization();

    const openPage = (type: EAuthType) => () => {
      openAuthorization(type);
      closePanel();
    };

    return (
      <View style={styles.content}>
        <AlertComponent
          type="SECONDARY"
          title={get('authorize please')}
          subtitle={get(subtitle)}
          icon={icon}
        />
        <View style={styles.buttons}>
          <Button
            type="SECONDARY"
            text={get('log in')}
            onPress={openPage(EAuthType.LOGIN)}
            style={styles.button}
          />
          <Button text={get('sign up')} onPress={openPage(EAuthType.SIGNUP)} style={styles.button} />
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  // The bottom padding is small, because `BottomPanel` adds space for the phone's home bar below this content.
  content: { gap: 32, paddingTop: 28, paddingBottom: 12, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
