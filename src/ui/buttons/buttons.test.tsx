import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/render-in-kit';
import { ColorTokens, colors } from '../theme';
import { Button, PillButton } from '.';

const { Surface, Content } = ColorTokens.LIGHT;

it('darkens under the finger and only there', () => {
  renderInKit(<Button text="Bet" />);
  const button = screen.getByRole('button', { name: 'Bet' });
  expect(button).toHaveStyle({ backgroundColor: Surface.AccentPrimary });
  fireEvent(button, 'pressIn');
  expect(button).toHaveStyle({ backgroundColor: Surface.AccentPrimaryPressed });
  fireEvent(button, 'pressOut');
  expect(button).toHaveStyle({ backgroundColor: Surface.AccentPrimary });
});

it.each([{ disabled: true }, { loading: true }])(
  'takes no press when %o, and still has its name',
  (state) => {
    const onPress = jest.fn();
    renderInKit(<Button text="Bet" onPress={onPress} {...state} />);
    const button = screen.getByRole('button', { name: 'Bet' });
    fireEvent.press(button);
    expect(onPress).not.toHaveBeenCalled();
    expect(button).toBeDisabled();
  },
);

it('is red only while something can be destroyed', () => {
  renderInKit(<Button text="Delete" type="DESTRUCTIVE" testID="label" />);
  expect(screen.getByTestId('label')).toHaveStyle({ color: colors.red[50] });
  screen.rerender(<Button text="Delete" type="DESTRUCTIVE" testID="label" disabled />);
  expect(screen.getByTestId('label')).toHaveStyle({ color: Content.Light });
});

it('names a pill that shows only its icon', () => {
  renderInKit(<PillButton text="Top up" icon="Plus" />);
  expect(screen.getByRole('button', { name: 'Top up' })).toBeOnTheScreen();
  expect(screen.queryByText('Top up')).toBeNull();
});
