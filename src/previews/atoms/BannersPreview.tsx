import { StyleSheet } from 'react-native';
import { Carousel, ECarouselContentType } from '@/event-lists/carousel/Carousel';
import { Sample } from '../Sample';

export const BannersPreview = () => (
  <Sample style={styles.frame}>
    <Carousel type={ECarouselContentType.Large} />
    <Carousel type={ECarouselContentType.Small} />
  </Sample>
);

// No padding, because each banner is nearly as wide as the screen.
const styles = StyleSheet.create({ frame: { paddingHorizontal: 0, overflow: 'hidden' } });
