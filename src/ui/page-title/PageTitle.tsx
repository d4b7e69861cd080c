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
  // This title is only for screen readers. They skip elements without a size, so it is one point wide and high.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
