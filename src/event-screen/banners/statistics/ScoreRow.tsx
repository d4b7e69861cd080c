import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

/** The scores of all periods in one line, below a divider. */
export const ScoreRow = observer(({ score }: { score: string }) => {
  const { Content, Divider } = useTokenSubTheme();
  if (!score) return null;
  return (
    <>
      <View style={[styles.rule, { backgroundColor: Divider.TransparentSecondary }]} />
      <TextComponent text={`(${score})`} size="s12" height="s" color={Content.TransparentPrimary} />
    </>
  );
});

const styles = StyleSheet.create({ rule: { height: 1, marginVertical: 8, marginHorizontal: 16 } });
