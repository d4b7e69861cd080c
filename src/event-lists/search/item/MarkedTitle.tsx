import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/text';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { findText } from './search-items';

/** A name in which the search text is highlighted. */
export const MarkedTitle = observer(({ name, text }: { name: string; text: string }) => {
  const { Content } = useTokenSubTheme();
  const start = findText(name, text);
  const end = start + text.length;
  return (
    <Text numberOfLines={1} style={[styles.title, { color: Content.Primary }]}>
      {start === -1 ? (
        name
      ) : (
        <>
          {name.slice(0, start)}
          <Text style={styles.found}>{name.slice(start, end)}</Text>
          {name.slice(end)}
        </>
      )}
    </Text>
  );
});

const styles = StyleSheet.create({
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  found: { backgroundColor: GlobalColors.Yellow[15] },
});
