import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectBannerItems, selectBannersHost } from '../home/data/selectors';
import { BannerSlide } from './BannerSlide';
import { GAMES, GameSlide } from './GameSlide';
import { SlideStrip } from './SlideStrip';
import { useSlideWidth } from './slide-layout';

/** The height of a slide. Large slides show banners from the server, small ones advertise games. */
export const ECarouselContentType = { Large: 120, Small: 60 } as const;
export type ECarouselContentType = (typeof ECarouselContentType)[keyof typeof ECarouselContentType];

interface CarouselProps {
  type: ECarouselContentType;
  style?: StyleProp<ViewStyle>;
  /** The test id of the area that the user swipes. */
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
      // Create the row of banners again if their number changes, so that it starts with the first one.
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
  // Create the row of slides again when the screen is rotated, because all slides get a new position.
  return <Strip key={slideWidth} slideWidth={slideWidth} {...props} />;
};
