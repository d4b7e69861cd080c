import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/text';

interface CompetitorsFootballSpecificProps {
  home?: string;
  away?: string;
}

/** Shows the score of a football match in two lines: `home` above `away`. */
const CompetitorsFootballSpecific = ({
  home = 'home props',
  away = 'away props',
}: CompetitorsFootballSpecificProps) => (
  <View style={styles.column}>
    <Text style={styles.side}>{home}</Text>
    <Text style={styles.side}>{away}</Text>
  </View>
);

/**
 * @kept Not used by this app, but by other apps that share this code. Maps the id of a sport, such as 100 for football,
 * to the component that shows its scores.
 */
export const SPECIFIC_SPORT_SCORE_COMPONENTS = { 100: CompetitorsFootballSpecific };

const styles = StyleSheet.create({
  column: { marginRight: 4 },
  side: { flex: 1, minWidth: 24, fontSize: 14, color: '#808080' },
});
