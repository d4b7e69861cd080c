import { StyleSheet } from 'react-native';

const ICON = 24;
const GAP = 12;

/** Search results and their placeholders share these styles. */
export const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP, height: 64 },
  icon: { width: ICON, height: ICON, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  divider: { position: 'absolute', left: ICON + GAP, right: 0, bottom: 0, height: 1 },
});
