import { fireEvent, screen } from '@testing-library/react-native';
import { globalConfig } from '@/core/config';
import { createToggle } from '@/ui/controls/toggle';
import { renderInKit } from '../testing/render-in-kit';
import { SettingItem } from './SettingItem';
import { SettingIcon, SettingsCard } from './SettingsCard';

const flags = globalConfig.FEATURE_FLAGS;
const shown = () => [
  !!screen.queryByTestId('row.title'),
  !!screen.queryByTestId('row.subtitle'),
  !!screen.queryByRole('button'),
];

afterEach(() => {
  flags.PROFILE_MAIN = true;
});

it.each([
  ['flat', true, [true, false, true]],
  ['card', false, [true, true, true]],
])('shows a settings row of the %s layout, and calls its handler when pressed', (_, isFlat, parts) => {
  flags.PROFILE_MAIN = isFlat;
  const press = jest.fn();
  renderInKit(<SettingItem title="cancel" subtitle="+7 701" press={press} testID="row" />);
  expect(shown()).toEqual(parts);
  fireEvent.press(screen.getByTestId('row.title'));
  expect(press).toHaveBeenCalledTimes(1);
});

it('lets only the switch of a settings row be pressed', () => {
  const flip = jest.fn();
  renderInKit(<SettingItem title="cancel" press={() => {}} toggle={createToggle(true, flip)} />);
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.press(screen.getByRole('switch', { name: 'Cancel' }));
  expect(flip).toHaveBeenCalledTimes(1);
});

it.each([
  ['label and icon in the card layout', false, true, true],
  ['label alone', false, false, false],
  ['label and icon in the flat layout', true, true, false],
])(
  'shows a card’s header only with a label and an icon in the card layout: %s',
  (_, isFlat, hasIcon, hasHeader) => {
    flags.PROFILE_MAIN = isFlat;
    const icon = hasIcon && <SettingIcon backgroundColor="red" iconName="Wallet" />;
    renderInKit(<SettingsCard label="Money" icon={icon} settingItems={null} testID="card" />);
    expect(!!screen.queryByTestId('card.title')).toBe(hasHeader);
  },
);
