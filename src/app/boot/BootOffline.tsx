import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { PillButton } from '@/ui/buttons';
import { TextComponent } from '@/ui/text';
import { GlobalColors } from '@/ui/theme';

/** Shown on the boot screen while there is no connection. The background is dark in every theme. */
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
