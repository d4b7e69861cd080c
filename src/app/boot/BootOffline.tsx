import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { PillButton } from '@/ui/buttons';
import { TextComponent } from '@/ui/text';
import { GlobalColors } from '@/ui/theme';

/**
 * Tells the user on the app's start screen that there is no connection. The colours don't depend on the theme, because
 * the start screen is always dark.
 */
export const BootOffline = observer(() => {
  const { loading, checkNetworkConnection } = useInject(INetworkServiceTid);
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <View style={styles.block}>
      <TextComponent
        text={get('no internet connection')}
        size="xl20"
        weightType="bold"
        height="l"
        color={GlobalColors.$Base[0]}
        textStyle={styles.text}
      />
      <TextComponent
        text={get('check yours internet connection')}
        size="m14"
        height="m"
        color={GlobalColors.$Base[40]}
        textStyle={styles.text}
      />
      <PillButton
        whiteMode
        text={get('update')}
        onPress={checkNetworkConnection}
        style={[styles.button, loading && styles.looking]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    top: '50%',
    left: 16,
    right: 16,
    alignItems: 'center',
    gap: 4,
    marginTop: 56,
  },
  text: { textAlign: 'center' },
  button: { marginTop: 20 },
  looking: { opacity: 0.4 },
});
