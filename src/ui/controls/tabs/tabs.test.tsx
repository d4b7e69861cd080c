import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SPORTS_ICON_MAP } from '../../icon';
import { renderInKit } from '../../testing/render-in-kit';
import { SPORT_COLORS } from '../../theme';
import { selectSportSlot, Tabs, TabsVM } from '.';
import { TabBar, type TabOfBarProps } from './TabBar';
import { getSportLook } from './TabBarSport';

const tabs = [
  { id: 1, textLabel: 'One' },
  { id: 2, textLabel: 'Two' },
  { id: 3, textLabel: 'Three' },
];
const getActive = () => screen.queryAllByRole('tab', { selected: true });

it('activates a pressed tab immediately and reports each press', () => {
  const callback = jest.fn();
  renderInKit(<Tabs type="TabType_segmented" vm={new TabsVM(tabs, 1, callback)} />);
  fireEvent.press(screen.getByText('Two'));
  expect(getActive()).toEqual([screen.getByRole('tab', { name: 'Two' })]);
  fireEvent.press(screen.getByText('Two'));
  expect(callback.mock.calls.map(([id]) => id)).toEqual([2, 2]);
  expect(callback.mock.calls[0]?.[1].current).toBeTruthy();
});

it('doesn’t change the active tab after a press if the caller controls it', () => {
  renderInKit(<Tabs type="TabType_segmented" vm={new TabsVM(tabs, 1, undefined, true)} />);
  fireEvent.press(screen.getByText('Two'));
  expect(getActive()).toEqual([screen.getByRole('tab', { name: 'One' })]);
});

it('reports a pressed tab to the latest view model', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  renderInKit(<Tabs type="TabType_common" vm={new TabsVM(tabs, 1, first)} />);
  screen.rerender(<Tabs type="TabType_common" vm={new TabsVM(tabs, 1, second)} />);
  fireEvent.press(screen.getByText('Two'));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

const Segment = ({ el, showDivider }: TabOfBarProps) => (
  <Text>{el.textLabel + (showDivider ? '|' : '')}</Text>
);

it.each([
  [1, 'One Two| Three'],
  [2, 'One Two Three'],
  [3, 'One| Two Three'],
  ['2', 'One| Two| Three'],
])('draws dividers only between inactive tabs: active %o, %s', (activeId, expected) => {
  renderInKit(<TabBar vm={new TabsVM(tabs, activeId)} Component={Segment} />);
  expect(
    screen
      .getAllByText(/./)
      .map(({ props }) => props.children)
      .join(' '),
  ).toBe(expected);
});

describe('a sport tab', () => {
  const { default: own, generic } = SPORT_COLORS;
  const sport = { id: 100, code: 'Football', name: 'Football' };

  it.each([
    ['for all sports', undefined, SPORTS_ICON_MAP[0], own.all],
    ['for a sport', sport, SPORTS_ICON_MAP[100], own[100]],
    [
      'for a sport with a generic sport',
      { ...sport, genericSportId: 105 },
      SPORTS_ICON_MAP[100],
      generic[105],
    ],
    ['for an unknown sport', { ...sport, id: 7 }, SPORTS_ICON_MAP.SportUnknown, own[0]],
  ])('has the right icon and colour %s', (_, shown, Drawing, color) => {
    expect(getSportLook(shown)).toEqual({ Drawing, color });
  });

  it('shows its name only while it is active, but always has an accessible name', () => {
    selectSportSlot.fill((_, id) => (id === 100 ? sport : undefined));
    renderInKit(<Tabs type="TabType_sport" vm={new TabsVM([{ id: '100' }, { id: 'all' }], 'all')} />);
    expect(screen.getByText('All')).toBeOnTheScreen();
    expect(screen.queryByText('Football')).toBeNull();
    fireEvent.press(screen.getByRole('tab', { name: 'Football' }));
    expect(screen.getByText('Football')).toBeOnTheScreen();
  });
});
