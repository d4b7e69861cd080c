import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { hideFromScreenReaders } from '@/platform/hide-from-readers';
import { rememberFocus } from '@/platform/restore-focus';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { FullScreenLoader } from '@/ui/loaders';
import { useTokenSubTheme } from '@/ui/theme';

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

/**
 * Covers a screen with a message while there is no internet connection. The covered screen keeps its state, so that the
 * user can continue when the connection is back.
 */
export const noInternetFallback = (Screen: ComponentType) =>
  observer(() => {
    const isOffline = useInject(INetworkServiceTid).isConnected === false;
    useEffect(() => (isOffline ? rememberFocus() : undefined), [isOffline]);
    const { BgPrimary } = useTokenSubTheme().Surface;
    return (
      <>
        <View style={styles.screen} {...hideFromScreenReaders(isOffline)}>
          <Screen />
        </View>
        {isOffline && (
          <View style={[styles.cover, { backgroundColor: BgPrimary }]}>
            <NoInternetDummy />
          </View>
        )}
      </>
    );
  });

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cover: StyleSheet.absoluteFill,
  dummy: { flex: 1, justifyContent: 'center', gap: 32, paddingHorizontal: 16 },
  alert: { flex: 0 },
});
