import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const SectionTitle = observer(({ text }: { text: string }) => (
  <TextComponent
    text={text}
    size="l16"
    weightType="bold"
    position="left"
    color={useTokenSubTheme().Content.Primary}
    style={styles.title}
  />
));

const styles = StyleSheet.create({ title: { marginTop: 8 } });
