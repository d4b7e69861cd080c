import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { IAndroidUpdateAppServiceTid } from './android-update-app-service';
import { EUpdateDescription, EUpdateStatus } from './update-status';
import { ESemVerUpdateType } from './versions';

interface OfferParameters {
  updateType: ESemVerUpdateType;
}

declare module '@/ui/overlays/panel/panel-contents' {
  interface PanelParameters {
    DownloadNewVersion: OfferParameters;
  }
}

/** Offers to download a newer version, and then to install it. */
export const DownloadNewVersion = observer(({ updateType }: OfferParameters) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { status, downloadApk, installApk } = useInject(IAndroidUpdateAppServiceTid);
  return (
    <View style={styles.content}>
      {updateType === ESemVerUpdateType.Major ? (
        <AlertComponent
          type="SECONDARY"
          icon="ArrowUpStatus"
          title={get('app update')}
          subtitle={get('install new version')}
          containerStyle={styles.forced}
        />
      ) : (
        <AlertComponent type="SECONDARY" title={get('app update')} subtitle={get('fixed bugs')} />
      )}
      <Button
        text={get(EUpdateDescription[status])}
        loading={status === EUpdateStatus.Downloading}
        onPress={status === EUpdateStatus.Update ? installApk : downloadApk}
        style={styles.button}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 24, paddingHorizontal: 16 },
  forced: { marginTop: 16 },
  button: { marginTop: 32 },
});
