import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** Warns the user to send only this cryptocurrency, because any other would be lost. */
export const CryptoAlert = observer(({ crypto }: { crypto: string }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleCryptoAlert(tokens);
  return (
    <View style={styles.row}>
      <Icon name="Alert" size={16} color={tokens.Icon.Secondary} />
      <TextComponent
        text={get('crypto deposit description', { value: crypto })}
        size="s12"
        height="s"
        weightType="regular"
        position="left"
        color={tokens.Content.Secondary}
        style={styles.text}
      />
    </View>
  );
});

const getStyleCryptoAlert = makeStyleSheetFromTheme(({ Button }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 16,
    backgroundColor: Button.Ghost,
  },
  text: { flex: 1 },
}));
