import { screen } from '@testing-library/react-native';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { IconSportPelota } from './IconSportPelota';

it('keeps the margin around a small icon, whatever style the caller passes', () => {
  renderInKit(<IconSportPelota testID="icon" style={{ margin: 0, top: 1 }} />);
  expect(screen.getByTestId('icon')).toHaveStyle({ margin: 4 });
  expect(screen.getByTestId('icon')).not.toHaveStyle({ top: 1 });
});
