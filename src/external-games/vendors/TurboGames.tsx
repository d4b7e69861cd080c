import { observer } from 'mobx-react-lite';
import { type ImageStyle, ScrollView, type TextStyle, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { Picture } from '@/ui/picture';
import { AboveNavigationBar } from '@/ui/screen/AboveNavigationBar';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { TURBO_GAMES_LIST } from './turbo-games';

export const TurboGames = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const theme = useSubTheme(subThemeTurboGames);
  return (
    <AboveNavigationBar>
      <ScrollView showsVerticalScrollIndicator={false} style={theme.list}>
        {TURBO_GAMES_LIST.map(({ gameId, iconSrc }) => (
          <Touchable
            key={gameId}
            role="link"
            fades
            onPress={() => navigate(CommonScreenName.TurboGamesGame, { gameId })}
            style={theme.item}
          >
            <Picture source={iconSrc} resizeMode="cover" style={theme.picture} />
            <Text style={theme.caption}>{get(`turbo game ${gameId}`)}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </AboveNavigationBar>
  );
});

const picture: ImageStyle = {
  width: 120,
  height: 110,
  borderTopLeftRadius: 12,
  borderTopRightRadius: 12,
  backgroundColor: colors.black[100],
};
const item: ViewStyle = { width: '100%', height: 150, alignItems: 'center', justifyContent: 'center' };
const caption: TextStyle = { textAlign: 'center', color: colors.black[100] };
const list: ViewStyle = { flex: 1 };

const subThemeTurboGames = makeSubThemeTable(
  { picture, item, caption, list },
  { caption: { color: colors.black[0] } },
);
