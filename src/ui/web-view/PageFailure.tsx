import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { container, useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/**
 * Shown instead of a web page that failed to load. Loads the page again when the user presses the button, or when the
 * internet connection is back.
 */
export const PageFailure = observer(({ tryAgain }: { tryAgain?: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStylePageFailure(useTokenSubTheme());
  const tryNow = useEffectEvent(() => tryAgain?.());
  useEffect(() => {
    const network = container.get(INetworkServiceTid);
    return reaction(
      () => network.isConnected,
      (isConnected) => isConnected && tryNow(),
    );
  }, [tryNow]);
  return (
    <View style={styles.container}>
      <AlertComponent
        type="SECONDARY"
        icon="AlertStatus"
        title={get('page not loaded')}
        subtitle={get('check yours internet connection')}
        containerStyle={styles.alert}
      />
      {tryAgain && <Button type="SECONDARY" size="S" text={get('update')} onPress={tryAgain} />}
    </View>
  );
});

const getStylePageFailure = makeStyleSheetFromTheme(({ Surface }) => ({
  container: {
    flex: 1,
    justifyContent: 'center',
    gap: 32,
    paddingHorizontal: 16,
    backgroundColor: Surface.BgSecondary,
  },
  alert: { flex: 0 },
}));
