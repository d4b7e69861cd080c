import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectBannerItems, selectBannersHost } from '../home/data/selectors';
import { BannerSlide } from './BannerSlide';
import { GAMES, GameSlide } from './GameSlide';
import { SlideStrip } from './SlideStrip';

/** By the height of the slides: the server's banners, or the two games that come with the app. */
export const ECarouselContentType = { Large: 120, Small: 60 } as const;
export type ECarouselContentType = (typeof ECarouselContentType)[keyof typeof ECarouselContentType];

interface CarouselProps {
  type: ECarouselContentType;
  style?: StyleProp<ViewStyle>;
  /** Of the area that is swiped. */
  testID?: string;
}

const BannerCarousel = (props: Omit<CarouselProps, 'type'>) => {
  const host = useAppSelector(selectBannersHost);
  const banners = useAppSelector(selectBannerItems);
  if (banners.length === 0) return null;
  return (
    <SlideStrip
      {...props}
      // Of other banners the first is shown first.
      key={banners.length}
      slides={banners}
      renderSlide={({ imageId }) => <BannerSlide key={imageId} uri={`${host}/${imageId}`} />}
      hasPoints
    />
  );
};

export const Carousel = ({ type, ...props }: CarouselProps) =>
  type === ECarouselContentType.Large ? (
    <BannerCarousel {...props} />
  ) : (
    <SlideStrip
      {...props}
      slides={GAMES}
      renderSlide={(game, isSwiped) => <GameSlide key={game.name} game={game} isSwiped={isSwiped} />}
      hasPoints={false}
    />
  );
