import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/core/navigation';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { GameList } from './GameList';
import { GAMES } from './games';

const navigate = jest.spyOn(NavigationService.prototype, 'navigate');

const mockWindow = jest.fn();
jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({
  __esModule: true,
  default: () => mockWindow(),
}));

const sideOfTile = () => {
  const { props } = screen.getByRole('link', { name: 'Aviator' }).children[0] as { props: object };
  return (props as { style: { width: number } }).style.width;
};

it.each([
  [320, 90, 69.5],
  [360, 104, 79.5],
  [412, 121, 92.5],
  [1280, 130, 99.5],
])('adapts the size of the tiles to a window that is %d points wide', (width, inGrid, inStrip) => {
  mockWindow.mockReturnValue({ width, height: 800 });
  const { rerender } = renderInKit(<GameList data={GAMES} isFastGamesTab />);
  expect(sideOfTile()).toBe(inGrid);
  rerender(<GameList data={GAMES} />);
  expect(sideOfTile()).toBe(inStrip);
});

it('opens the game or the vendor of a tile', () => {
  mockWindow.mockReturnValue({ width: 360, height: 800 });
  renderInKit(<GameList data={GAMES} />);
  fireEvent.press(screen.getByRole('link', { name: 'Aviator' }));
  expect(navigate).toHaveBeenLastCalledWith('TurboGamesGame', { gameId: 'aviator' });
  fireEvent.press(screen.getByRole('link', { name: 'Fast Games' }));
  expect(navigate).toHaveBeenLastCalledWith('TurboGames');
});
