import { Image, StyleSheet, View } from 'react-native';
import { GlobalColors } from '@/ui/theme';
import { BASE64_IMG } from '../payment-parameters';

export const ImageParameter = ({ value }: { value: string }) => (
  <View style={styles.ground}>
    <Image source={BASE64_IMG(value)} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  ground: { width: 146, height: 146, padding: 5, borderRadius: 8, backgroundColor: GlobalColors.$Base[0] },
  picture: { flex: 1 },
});
