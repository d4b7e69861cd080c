import { observer } from 'mobx-react-lite';
import { Image, StyleSheet } from 'react-native';
import { ShadowView } from '@/ui/shadow';
import { useTokenSubTheme } from '@/ui/theme';
import { SlideWidth } from './slide-layout';

export const BannerSlide = observer(({ uri }: { uri: string }) => (
  <ShadowView
    type="Elevation8ptCards"
    // Like its placeholder, until the picture covers it.
    extraStyles={[styles.slide, { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]}
  >
    <Image source={{ uri }} style={styles.picture} />
  </ShadowView>
));

const styles = StyleSheet.create({
  slide: { width: SlideWidth, height: 120, borderRadius: 20 },
  picture: { width: '100%', height: '100%', borderRadius: 20 },
});
