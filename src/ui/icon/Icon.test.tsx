import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/render-in-kit';
import { Icon } from '.';

it('renders an icon as a button with a name if it has a press handler, and as a plain view otherwise', () => {
  const onPressIn = jest.fn();
  renderInKit(<Icon name="CloseLine" onPressIn={onPressIn} accessibilityLabel="Close" />);
  fireEvent(screen.getByRole('button', { name: 'Close' }), 'pressIn');
  expect(onPressIn).toHaveBeenCalled();

  screen.rerender(<Icon name="CloseLine" />);
  expect(screen.queryByRole('button')).toBeNull();
});
