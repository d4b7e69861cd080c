import { fireEvent, screen } from '@testing-library/react-native';
import * as system from '@/platform/operating-system';
import { renderInKit } from '../testing/render-in-kit';
import { ColorTokens, colors } from '../theme';
import { Button, PillButton } from '.';

jest.mock('@/platform/operating-system', () => ({ __esModule: true, isAndroid: false }));

const { Surface, Content } = ColorTokens.LIGHT;

it('darkens a button only while it is pressed', () => {
  renderInKit(<Button text="Bet" />);
  const button = screen.getByRole('button', { name: 'Bet' });
  expect(button).toHaveStyle({ backgroundColor: Surface.AccentPrimary });
  fireEvent(button, 'pressIn');
  expect(button).toHaveStyle({ backgroundColor: Surface.AccentPrimaryPressed });
  fireEvent(button, 'pressOut');
  expect(button).toHaveStyle({ backgroundColor: Surface.AccentPrimary });
});

it.each([{ disabled: true }, { loading: true }])(
  'ignores presses on a button with %o, but keeps its accessible name',
  (state) => {
    const onPress = jest.fn();
    renderInKit(<Button text="Bet" onPress={onPress} {...state} />);
    const button = screen.getByRole('button', { name: 'Bet' });
    fireEvent.press(button);
    expect(onPress).not.toHaveBeenCalled();
    expect(button).toBeDisabled();
  },
);

it('replaces the description of a loading button on Android, because Android never removes it', () => {
  jest.replaceProperty(system, 'isAndroid', true);
  renderInKit(<Button text="Downloading" loading />);
  screen.rerender(<Button text="Update" />);
  expect(screen.getByRole('button')).toHaveProp('accessibilityLabel', 'Update');
  jest.restoreAllMocks();
});

it('colours a destructive button red only while it is enabled', () => {
  renderInKit(<Button text="Delete" type="DESTRUCTIVE" testID="label" />);
  expect(screen.getByTestId('label')).toHaveStyle({ color: colors.red[50] });
  screen.rerender(<Button text="Delete" type="DESTRUCTIVE" testID="label" disabled />);
  expect(screen.getByTestId('label')).toHaveStyle({ color: Content.Light });
});

it('gives a pill button with an icon an accessible name', () => {
  renderInKit(<PillButton text="Top up" icon="Plus" />);
  expect(screen.getByRole('button', { name: 'Top up' })).toBeOnTheScreen();
  expect(screen.queryByText('Top up')).toBeNull();
});
