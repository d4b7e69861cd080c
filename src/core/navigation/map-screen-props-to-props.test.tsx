import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { mapScreenPropsToProps } from './map-screen-props-to-props';

const Game = ({ gameId, title }: { gameId: string; title?: string }) => <Text>{`${title}: ${gameId}`}</Text>;
const GameScreen = mapScreenPropsToProps(Game);

it("prefers a route's parameters to properties of the same name", () => {
  render(<GameScreen gameId="own" title="Games" route={{ params: { gameId: 'aviator' } }} />);
  expect(screen.getByText('Games: aviator')).toBeTruthy();
});
