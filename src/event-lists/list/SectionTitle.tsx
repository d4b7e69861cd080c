import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const SectionTitle = observer(({ title }: { title: string }) => (
  <TextComponent
    text={title}
    size="s12"
    weightType="normal"
    height="s"
    position="left"
    color={useTokenSubTheme().Content.Light}
    numberOfLines={1}
    style={styles.title}
  />
));

const styles = StyleSheet.create({ title: { paddingTop: 8, paddingHorizontal: 12 } });
