import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { renderInKit } from '../../testing/render-in-kit';
import { DatePicker } from '.';
import { getWeeks, moveByKey } from './month';

const onConfirm = jest.fn();
const draw = () =>
  renderInKit(
    <DatePicker
      date={new Date(2026, 4, 16, 15, 30)}
      maximumDate={new Date(2026, 5, 2, 15, 30)}
      onConfirm={onConfirm}
      onCancel={() => {}}
    />,
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const confirmed = () => {
  press('Confirm');
  return onConfirm.mock.lastCall?.[0];
};

it('confirms the start of the selected day, or of the initial day if none was selected', () => {
  draw();
  expect(confirmed()).toEqual(new Date(2026, 4, 16));
  press('Previous month');
  fireEvent.press(screen.getByRole('radio', { name: '30 April 2026' }));
  expect(confirmed()).toEqual(new Date(2026, 3, 30));
});

it('doesn’t let the user select a day after the maximum date', () => {
  draw();
  press('Next month');
  expect(screen.getByRole('button', { name: 'Next month' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: '3 June 2026' }));
  expect(confirmed()).toEqual(new Date(2026, 4, 16));
  fireEvent.press(screen.getByRole('radio', { name: '2 June 2026' }));
  expect(confirmed()).toEqual(new Date(2026, 5, 2));
});

it.each([
  ['en', '2026-05-16', 6, 5],
  ['ru', '2026-05-16', 5, 4],
  ['ru', '2027-02-10', 4, 0],
])('starts weeks on the day that is usual in the language: %s, %s', (locale, day, weeks, emptyBefore) => {
  const month = getWeeks(dayjs(day).locale(locale));
  expect(month).toHaveLength(weeks);
  expect(month[0]?.findIndex(Boolean)).toBe(emptyBefore);
  expect(month.flat().filter(Boolean)).toHaveLength(dayjs(day).daysInMonth());
});

it.each([
  ['ArrowLeft', '2026-02-28'],
  ['ArrowDown', '2026-03-08'],
  ['PageUp', '2026-02-01'],
  ['a', undefined],
])('moves the selected day by keyboard: %s', (key, day) => {
  expect(moveByKey(dayjs('2026-03-01'), key)?.format('YYYY-MM-DD')).toBe(day);
});
