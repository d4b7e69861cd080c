import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const Opponent = observer(({ title = '' }: { title?: string }) => {
  const { Content } = useTokenSubTheme();
  return (
    <View style={styles.row}>
      <Icon name="Emblem" size={16} color={Content.Secondary} />
      <TextComponent
        text={title}
        size="m14"
        weightType="normal"
        height="m"
        position="left"
        color={Content.Primary}
        numberOfLines={1}
        style={styles.title}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
