import { StyleSheet } from 'react-native';
import { Text } from '@/platform/text';
import { usePageTitle } from './usePageTitle';

/** The title of a page that doesn't show it. Only screen readers and the browser's window title contain it. */
export const PageTitle = ({ title }: { title?: string }) => (
  <Text ref={usePageTitle(title)} role="heading" style={styles.unseen}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  // The title is one point high, because screen readers skip elements without a size.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
