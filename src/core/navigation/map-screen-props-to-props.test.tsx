import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { mapScreenPropsToProps } from './map-screen-props-to-props';

const Game = ({ gameId, title }: { gameId: string; title?: string }) => <Text>{`${title}: ${gameId}`}</Text>;
const GameScreen = mapScreenPropsToProps(Game);

it("prefers the route's parameters to props with the same names", () => {
  render(<GameScreen gameId="own" title="Games" route={{ params: { gameId: 'aviator' } }} />);
  expect(screen.getByText('Games: aviator')).toBeTruthy();
});
