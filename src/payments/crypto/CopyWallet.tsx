import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IconButton } from '@/ui/buttons';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const CopyWallet = observer(({ copyWallet }: { copyWallet: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Secondary } = useTokenSubTheme().Content;
  return (
    <View style={styles.container}>
      <IconButton iconName="Copy" size="L" accessibilityLabel={get('copy')} onPress={copyWallet} />
      <TextComponent text={get('copy')} size="s12" height="s" color={Secondary} />
    </View>
  );
});

const styles = StyleSheet.create({ container: { alignItems: 'center', gap: 8, marginTop: 12 } });
