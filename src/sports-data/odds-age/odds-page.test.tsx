import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { OddsPage, useAreOddsOutdated } from '.';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});

const Odd = () => <Text>{useAreOddsOutdated() ? 'old' : 'current'}</Text>;
const page = (currentAt?: number, hasFailed = false) => (
  <OddsPage currentAt={currentAt} hasFailed={hasFailed}>
    <Odd />
  </OddsPage>
);
const isMarked = () => [!!screen.queryByText('old'), !!screen.queryByText('Updating')];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('takes the odds with which a page opens for old ones until its first answer, unless they are fresh', () => {
  const { rerender, unmount } = renderInKit(page(Date.now() - 6000));
  expect(isMarked()).toEqual([true, true]);
  rerender(page(Date.now()));
  expect(isMarked()).toEqual([false, false]);
  unmount();
  renderInKit(page(Date.now() - 2000));
  expect(isMarked()).toEqual([false, false]);
});

it('bears a slow answer, and says so when none comes any more', () => {
  const { rerender } = renderInKit(page(Date.now()));
  act(() => jest.advanceTimersByTime(10_000));
  expect(isMarked()).toEqual([false, false]);
  act(() => jest.advanceTimersByTime(3000));
  expect(isMarked()).toEqual([true, true]);
  const answeredAt = Date.now();
  rerender(page(answeredAt, true));
  expect(isMarked()).toEqual([false, false]);
  act(() => jest.advanceTimersByTime(6000));
  expect(isMarked()).toEqual([true, true]);
  // A stream has taken over.
  rerender(page());
  expect(isMarked()).toEqual([false, false]);
});

it('takes odds for old as the device wakes, until an answer comes that was asked for since', () => {
  const { rerender } = renderInKit(page(Date.now()));
  const askedInVain = Date.now() + 1000;
  act(() => jest.advanceTimersByTime(1000));
  jest.setSystemTime(Date.now() + 6000);
  act(() => jest.advanceTimersByTime(1000));
  expect(isMarked()).toEqual([true, true]);
  rerender(page(askedInVain));
  expect(isMarked()).toEqual([true, true]);
  rerender(page(Date.now()));
  expect(isMarked()).toEqual([false, false]);
});

it('shows odds without a break on a server that takes five seconds for each answer', () => {
  const { rerender } = renderInKit(page());
  for (let answer = 0; answer < 4; answer++) {
    const askedAt = Date.now();
    act(() => jest.advanceTimersByTime(5000));
    expect(isMarked()).toEqual([false, false]);
    rerender(page(askedAt));
    expect(isMarked()).toEqual([false, false]);
  }
});
