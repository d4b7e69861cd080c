import { StyleSheet } from 'react-native';

/** The styles that stories and their placeholders share. */
export const TILE = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  size: { width: 108, height: 108, borderRadius: 18 },
});
