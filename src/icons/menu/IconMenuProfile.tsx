/*
 * Shows the profile bust and, while isUnreadMessages is truthy, a red dot with it; all props pass
 * on to the bust.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme';
import type { DrawingProps } from '../frame';
import { IconMenuProfileBust } from './IconMenuProfileBust';

export const IconMenuProfile = (props: DrawingProps) => (
  <>
    {props.isUnreadMessages && <View style={styles.dot} />}
    <IconMenuProfileBust {...props} />
  </>
);

/**
 * Absolute placement keeps the dot out of layout; it spans x 20 to 28, past the bust's 25-wide
 * box.
 */
const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    left: 20,
    top: 5,
    width: 8,
    height: 8,
    borderRadius: 8,
    backgroundColor: colors.red[50],
  },
});
