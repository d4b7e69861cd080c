import { StyleSheet } from 'react-native';

/**
 * The styles for the row of stories on the home page, and for its placeholder. A story is a short series of pictures
 * about a game or an offer.
 */
export const TILE = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingBottom: 12 },
  size: { width: 108, height: 108, borderRadius: 18 },
});
