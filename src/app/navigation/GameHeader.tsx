import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { EXTERNAL_GAMES } from '@/external-games/game-list/games';
import { TURBO_GAMES_LIST } from '@/external-games/vendors/turbo-games';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TopBar } from '@/ui/header';

const useGameTitle = () => {
  const { get } = useInject(ILocalizationServiceTid);
  const route = useRoute();
  const gameId = (route.params as { gameId?: string } | undefined)?.gameId;
  const turboGame = TURBO_GAMES_LIST.find((game) => game.gameId === gameId);
  if (turboGame) return get(`turbo game ${turboGame.gameId}`);
  return EXTERNAL_GAMES.find(({ name }) => name === route.name)?.label ?? get('fast games');
};

/** The header above external games, such as Aviator. These games have no back button of their own. */
export const GameHeader = observer(() => (
  <View style={{ paddingTop: useInject(ILayoutServiceTid).insets.top }}>
    <TopBar back title={useGameTitle()} />
  </View>
));
