import { act, screen } from '@testing-library/react-native';
import { Image, Text } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { store } from '@/core/store';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { mainPageProviderActions, reducer } from '../home/data/slice';
import { HomeCarousel } from './HomeCarousel';
import { PointsPagination } from './PointsPagination';
import { SlideStrip } from './SlideStrip';

jest.mock('./PointsPagination', () => ({ PointsPagination: jest.fn(() => null) }));

jest.useFakeTimers();

const slideWidth = 365;

const getShown = () => jest.mocked(PointsPagination).mock.lastCall?.[0].activeItem;
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

/** Swipes and then waits a millisecond, so that the effects of the swipe have run. */
const swipe = (translationX: number, state: State) => {
  act(() =>
    fireGestureHandler(screen.UNSAFE_getByType(GestureDetector).props.gesture, [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      { state: State.ACTIVE, translationX },
      { state },
    ]),
  );
  wait(1);
};

it('changes slides automatically, from the last to the first, and continues after completed and cancelled swipes', () => {
  const slides = ['a', 'b', 'c'];
  renderInKit(
    <SlideStrip
      slides={slides}
      slideWidth={slideWidth}
      renderSlide={(slide) => <Text key={slide}>{slide}</Text>}
      hasPoints
    />,
  );
  const shown = [2999, 1, 3000, 3000].map((time) => {
    wait(time);
    return getShown();
  });
  expect(shown).toEqual([0, 1, 2, 0]);

  wait(2000);
  swipe(-slideWidth / 2, State.END);
  wait(2999);
  expect(getShown()).toBe(1);
  swipe(-20, State.CANCELLED);
  wait(3000);
  expect(getShown()).not.toBe(1);
});

it('shows the images of the server’s banners', () => {
  store.injectReducer('mainPageProvider', reducer);
  const items = ['a.png', 'b.png'].map((imageId) => ({ imageId }));
  store.dispatch(mainPageProviderActions.fetchBannersSuccess({ host: 'https://a.example', items }));
  renderInKit(<HomeCarousel />);
  expect(screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri)).toEqual([
    'https://a.example/a.png',
    'https://a.example/b.png',
  ]);
});
