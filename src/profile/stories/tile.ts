import { StyleSheet } from 'react-native';

/** What the tiles of stories and their placeholders share. */
export const TILE = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  size: { width: 108, height: 108, borderRadius: 18 },
});
