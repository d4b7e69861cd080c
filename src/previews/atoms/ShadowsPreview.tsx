import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { EShadowViewTypes, ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Row, Sample } from '../Sample';

export const ShadowsPreview = observer(() => {
  const { Surface } = useTokenSubTheme();
  return (
    <Sample>
      <Row style={styles.row}>
        {Object.values(EShadowViewTypes).map((type) => (
          <ShadowView
            key={type}
            type={type}
            extraStyles={[styles.card, { backgroundColor: Surface.BgSecondary }]}
          >
            <TextComponent text={type} size="s12" />
          </ShadowView>
        ))}
      </Row>
    </Sample>
  );
});

const styles = StyleSheet.create({
  row: { gap: 20, padding: 10 },
  card: { width: 144, padding: 16, borderRadius: 16 },
});
