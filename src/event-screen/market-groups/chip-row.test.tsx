import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { ChipRow } from './ChipRow';

const CHIP_WIDTH = 100;
const names = ['All', 'Goals', 'Corners', 'Cards', 'Players'];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  [
    'scrolls a newly selected chip to the middle, even while the row is still moving',
    'scroll',
    [{ x: 250, animated: true }],
  ],
  ['doesn’t scroll the row if the user has swiped it since the selection', 'scrollBeginDrag', []],
])('%s', (_name, eventName, expected) => {
  const draw = (chosenKey: string) => (
    <ChipRow chosenKey={chosenKey} chips={names.map((name) => <Text key={name}>{name}</Text>)} />
  );
  const { rerender } = renderInKit(draw('All'));
  const row = screen.UNSAFE_getByType(ScrollView);
  const layOut = (x: number, width: number) => ({ nativeEvent: { layout: { x, y: 0, width, height: 40 } } });
  fireEvent(row, 'layout', layOut(0, 2 * CHIP_WIDTH));
  names.forEach((name, index) => {
    fireEvent(screen.getByText(name), 'layout', layOut(index * CHIP_WIDTH, CHIP_WIDTH));
  });
  act(() => void jest.runAllTimers());

  const scrollTo = jest.spyOn(row.instance, 'scrollTo').mockClear();
  rerender(draw('Cards'));
  fireEvent(row, eventName, { nativeEvent: { contentOffset: { x: 40, y: 0 } } });
  act(() => void jest.runAllTimers());
  expect(scrollTo.mock.calls.flat()).toEqual(expected);
});
