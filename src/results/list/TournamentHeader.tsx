import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { EventTournament } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { SPORTS_ICON_BACKGROUND_COLOR_MAP, SPORTS_ICON_MAP } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

/**
 * Returns the colour in which a sport's icon is drawn. Returns undefined if the feature flag `NEW_SPORT_ICONS` is on,
 * because those icons have colours of their own.
 */
const getTint = (sportId: number) =>
  globalConfig.FEATURE_FLAGS.NEW_SPORT_ICONS
    ? undefined
    : (SPORTS_ICON_BACKGROUND_COLOR_MAP[sportId] ?? SPORTS_ICON_BACKGROUND_COLOR_MAP[0]);

export const TournamentHeader = observer(({ tournament }: { tournament: EventTournament }) => {
  const { name, sportId } = tournament;
  const Drawing = SPORTS_ICON_MAP[sportId] ?? SPORTS_ICON_MAP.SportUnknown;
  return (
    <View role="heading" style={styles.row}>
      <Drawing size={16} color={getTint(sportId)} />
      <TextComponent
        text={name}
        size="s12"
        weightType="semibold"
        height="s"
        position="left"
        color={useTokenSubTheme().Content.Secondary}
        numberOfLines={1}
        style={styles.name}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 36, paddingHorizontal: 16 },
  name: { flex: 1 },
});
