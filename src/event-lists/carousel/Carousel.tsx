import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectBannerItems, selectBannersHost } from '../home/data/selectors';
import { BannerSlide } from './BannerSlide';
import { GAMES, GameSlide } from './GameSlide';
import { SlideStrip } from './SlideStrip';
import { useSlideWidth } from './slide-layout';

/** By the height of the slides: the server's banners, or the two games that come with the app. */
export const ECarouselContentType = { Large: 120, Small: 60 } as const;
export type ECarouselContentType = (typeof ECarouselContentType)[keyof typeof ECarouselContentType];

interface CarouselProps {
  type: ECarouselContentType;
  style?: StyleProp<ViewStyle>;
  /** Of the area that is swiped. */
  testID?: string;
}

type StripProps = Omit<CarouselProps, 'type'> & { slideWidth: number };

const BannerStrip = (props: StripProps) => {
  const host = useAppSelector(selectBannersHost);
  const banners = useAppSelector(selectBannerItems);
  if (banners.length === 0) return null;
  return (
    <SlideStrip
      {...props}
      // Of other banners the first is shown first.
      key={banners.length}
      slides={banners}
      renderSlide={({ imageId }) => (
        <BannerSlide key={imageId} uri={`${host}/${imageId}`} width={props.slideWidth} />
      )}
      hasPoints
    />
  );
};

const GameStrip = (props: StripProps) => (
  <SlideStrip
    {...props}
    slides={GAMES}
    renderSlide={(game, isSwiped) => (
      <GameSlide key={game.name} game={game} isSwiped={isSwiped} width={props.slideWidth} />
    )}
    hasPoints={false}
  />
);

export const Carousel = ({ type, ...props }: CarouselProps) => {
  const slideWidth = useSlideWidth();
  const Strip = type === ECarouselContentType.Large ? BannerStrip : GameStrip;
  // When the phone is turned it begins anew: no slide is where it was.
  return <Strip key={slideWidth} slideWidth={slideWidth} {...props} />;
};
