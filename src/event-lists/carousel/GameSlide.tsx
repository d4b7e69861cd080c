import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { Text } from '@/platform/text';
import { Icon } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

const { Gradient, $Base } = GlobalColors;

/** The games that the carousel advertises. */
export const GAMES = [
  {
    name: CommonScreenName.BetGames,
    gameId: '',
    title: 'BetGames',
    icon: 'BetGames',
    colors: Gradient.Hockey,
  },
  {
    name: CommonScreenName.TurboGamesGame,
    gameId: 'aviator',
    title: 'Aviator',
    icon: 'Aviator',
    colors: Gradient.Box,
  },
] as const;

interface GameSlideProps {
  game: (typeof GAMES)[number];
  isSwiped: boolean;
  width: number;
}

export const GameSlide = observer(({ game, isSwiped, width }: GameSlideProps) => {
  const { Surface } = useTokenSubTheme();
  const { reportEvent } = useInject(IAppMetricaServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { name, gameId, title, icon, colors } = game;

  const open = () => {
    void reportEvent(EAPP_METRICA_EVENTS.ON_VIRTUAL_GAMES_PRESS, { game: name });
    navigate(name, { gameId });
  };

  return (
    <ShadowView type="Elevation8ptCards" extraStyles={[styles.slide, { width }]}>
      <Touchable role="link" fades disabled={isSwiped} onPress={open}>
        <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.picture}>
          <View style={[styles.logo, { backgroundColor: Surface.BgSecondary }]}>
            <Icon name={icon} size={32} />
          </View>
          <Text style={styles.title}>{title}</Text>
          <Icon name="ChevronRight" size={16} color={$Base[0]} />
        </LinearGradient>
      </Touchable>
    </ShadowView>
  );
});

const styles = StyleSheet.create({
  slide: { borderRadius: 12 },
  picture: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 60,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
  logo: { padding: 4, borderRadius: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 20, fontWeight: '700', color: $Base[0] },
});
