import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/buttons';
import type { IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

interface TransactionPanelBottomProps {
  iconName: IconName;
  text: string;
  onPress?: () => void;
}

export const TransactionPanelBottom = observer(({ iconName, text, onPress }: TransactionPanelBottomProps) => (
  <View style={styles.bottom}>
    <IconButton iconName={iconName} size="L" accessibilityLabel={text} onPress={onPress} />
    <TextComponent
      text={text}
      size="s12"
      height="s"
      weightType="regular"
      color={useTokenSubTheme().Content.Secondary}
      textStyle={styles.caption}
    />
  </View>
));

const styles = StyleSheet.create({
  bottom: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  caption: { textAlign: 'center' },
});
