import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { FullScreenLoader } from '@/ui/loaders';

const NoInternetDummy = observer(() => {
  const { loading, checkNetworkConnection } = useInject(INetworkServiceTid);
  const { get } = useInject(ILocalizationServiceTid);
  if (loading) return <FullScreenLoader />;
  return (
    <View style={styles.dummy}>
      <AlertComponent
        type="SECONDARY"
        icon="NoWifi"
        title={get('no internet connection')}
        subtitle={get('check yours internet connection')}
        containerStyle={styles.alert}
      />
      <Button type="SECONDARY" size="S" text={get('update')} onPress={checkNetworkConnection} />
    </View>
  );
});

/** Puts the way back to a connection in the place of a screen while there is none. */
export const noInternetFallback = (Screen: ComponentType) =>
  observer(() => (useInject(INetworkServiceTid).isConnected === false ? <NoInternetDummy /> : <Screen />));

const styles = StyleSheet.create({
  dummy: { flex: 1, justifyContent: 'center', gap: 32, paddingHorizontal: 16 },
  alert: { flex: 0 },
});
