import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** The points of both players in the current game. The home player's points come first. */
export const TennisGameScore = observer(({ score }: { score: readonly (number | string | undefined)[] }) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleTennisGameScore(tokens);
  return (
    <View style={styles.column}>
      {score.map((points, side) => (
        <TextComponent
          key={side === 0 ? 'home' : 'away'}
          text={points}
          size="m14"
          height="m"
          weightType="bold"
          color={tokens.Content.PermanentWhite}
          textStyle={styles.points}
          style={styles.cell}
        />
      ))}
    </View>
  );
});

const getStyleTennisGameScore = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  column: { gap: 4 },
  cell: {
    flex: 1,
    width: 32,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Divider.TransparentSecondary,
    backgroundColor: Surface.TransparentPrimary,
  },
  points: { fontVariant: ['tabular-nums'] },
}));
