import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Picture } from '@/ui/picture';
import { ShadowView } from '@/ui/shadow';
import { useTokenSubTheme } from '@/ui/theme';

/**
 * The width of a banner divided by its height. Very wide banners are flatter, because no banner is higher than 120
 * points.
 */
const ASPECT_RATIO = 3;

export const getBannerShape = (width: number) => ({
  width,
  height: Math.min(120, width / ASPECT_RATIO),
  borderRadius: 20,
});

export const BannerSlide = observer(({ uri, width }: { uri: string; width: number }) => (
  <ShadowView
    type="Elevation8ptCards"
    // Show a grey area until the banner's image has loaded.
    extraStyles={[getBannerShape(width), { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]}
  >
    <Picture source={{ uri }} style={styles.picture} />
  </ShadowView>
));

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%', borderRadius: 20 } });
