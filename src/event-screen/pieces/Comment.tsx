import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

/** A comment by the server about the match, such as "Extra time is possible". */
export const Comment = observer(({ comment }: { comment: string }) => {
  const { Surface, Content } = useTokenSubTheme();
  return (
    <View style={[styles.box, { backgroundColor: Surface.TransparentSecondary }]}>
      <Icon name="EventComment" />
      <TextComponent
        withoutContainer
        text={comment}
        size="s12"
        height="s"
        weightType="normal"
        color={Content.TransparentPrimary}
        textStyle={styles.text}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 6, marginTop: 4, marginHorizontal: 12, borderRadius: 10, padding: 8 },
  text: { flex: 1 },
});
