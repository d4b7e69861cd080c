import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useAppSelector } from '@/core/store';
import { useTokenSubTheme } from '@/ui/theme';
import { selectBannersLoading } from '../home/data/selectors';
import { getBannerShape } from './BannerSlide';
import { Carousel, ECarouselContentType } from './Carousel';
import { PointsPagination } from './PointsPagination';
import { MiddleSlideMargin, useSlideWidth } from './slide-layout';
import { storiesSlot } from './stories-slot';

const HomeCarouselSkeleton = observer(() => {
  const { ShadowPrimary: backgroundColor } = useTokenSubTheme().Surface;
  const shape = getBannerShape(useSlideWidth());
  return (
    <View aria-hidden>
      <View style={styles.slides}>
        {[1, 2, 3].map((index) => (
          <View key={index} style={[styles.slide, shape, { backgroundColor }]} />
        ))}
      </View>
      <PointsPagination pointsCount={4} activeItem={-1} styleProps={styles.points} />
    </View>
  );
});

/** The row at the top of the home page: stories if the feature flag `STORIES_ENABLED` is on, otherwise banners. */
export const HomeCarousel = () => {
  const isLoading = useAppSelector(selectBannersLoading);
  const Stories = storiesSlot.content;
  if (globalConfig.FEATURE_FLAGS.STORIES_ENABLED) return <Stories />;
  return isLoading ? <HomeCarouselSkeleton /> : <Carousel type={ECarouselContentType.Large} />;
};

const styles = StyleSheet.create({
  slides: { flexDirection: 'row', justifyContent: 'center', gap: 2 * MiddleSlideMargin },
  slide: { flexShrink: 0 },
  points: { marginVertical: 8 },
});
