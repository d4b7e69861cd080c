import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { Text } from '@/platform/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { AtomsPreview } from './atoms/AtomsPreview';
import { HapticFeedback } from './HapticFeedback';
import { MoleculesPreview } from './molecules/MoleculesPreview';

/** The gallery of the app's components, with sample data. */
export const Storybook = observer(() => {
  const styles = getStyleStorybook(useTokenSubTheme());
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        💧 Atoms
      </Text>
      <AtomsPreview />
      <Text role="heading" style={styles.title}>
        💦 Molecules
      </Text>
      <MoleculesPreview />
      <HapticFeedback />
    </ScrollView>
  );
});

const getStyleStorybook = makeStyleSheetFromTheme(({ Native }) => ({
  content: { paddingBottom: 35 },
  title: { marginTop: 30, marginLeft: 8, fontSize: 50, fontWeight: '700', color: Native.Text },
}));
