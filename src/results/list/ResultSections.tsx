import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventTournament } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EmptyList } from '@/ui/blocks/EmptyList';
import { Button } from '@/ui/buttons';
import { SPORTS_ICON_BACKGROUND_COLOR_MAP, SPORTS_ICON_MAP } from '@/ui/icon';
import { Spinner } from '@/ui/loaders';
import { KeyboardAvoidingView } from '@/ui/screen';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { WindowedList } from '@/ui/windowed-list';
import type { ResultGroup, TournamentResult } from '../grouping';
import { EventResultCard } from './EventResultCard';

/**
 * Returns the colour in which a sport's icon is drawn. Returns undefined if the feature flag `NEW_SPORT_ICONS` is on,
 * because those icons have colours of their own.
 */
const getTint = (sportId: number) =>
  globalConfig.FEATURE_FLAGS.NEW_SPORT_ICONS
    ? undefined
    : (SPORTS_ICON_BACKGROUND_COLOR_MAP[sportId] ?? SPORTS_ICON_BACKGROUND_COLOR_MAP[0]);

const TournamentHeader = observer(({ tournament }: { tournament: EventTournament }) => {
  const { name, sportId } = tournament;
  const Drawing = SPORTS_ICON_MAP[sportId] ?? SPORTS_ICON_MAP.SportUnknown;
  return (
    <View role="heading" style={styles.tournament}>
      <Drawing size={16} color={getTint(sportId)} />
      <TextComponent
        text={name}
        size="s12"
        weightType="semibold"
        height="s"
        position="left"
        color={useTokenSubTheme().Content.Secondary}
        numberOfLines={1}
        style={styles.tournamentName}
      />
    </View>
  );
});

interface TitleRow {
  tournament: EventTournament;
}

/** The title of a tournament, or one of its results. */
type ResultRow = TitleRow | TournamentResult;

const isTitle = (row: ResultRow): row is TitleRow => 'tournament' in row;

const getRowKey = (row: ResultRow) => (isTitle(row) ? `title ${row.tournament.id}` : String(row.id));

const getRowType = (row: ResultRow) => (isTitle(row) ? 'title' : 'result');

/**
 * Converts tournaments with their results to rows. If the user searches for a text, a tournament shows only the results
 * that match.
 */
const toRows = (groups: readonly ResultGroup[]): ResultRow[] =>
  groups.flatMap(({ tournament, events, filteredEvents = events }) => [{ tournament }, ...filteredEvents]);

const renderRow = ({ item }: { item: ResultRow }) =>
  isTitle(item) ? <TournamentHeader tournament={item.tournament} /> : <EventResultCard data={item} />;

interface NoResultsProps {
  /** True while the app is waiting for the results of matches. */
  isAwaited: boolean;
  hasFailed: boolean;
  /** Resets the filters for sport and status. */
  reset: () => void;
}

const NoResults = observer(({ reset, ...request }: NoResultsProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <KeyboardAvoidingView>
      <EmptyList
        {...request}
        icon="Search"
        title={get('no results matching your parameters')}
        bottomComponent={
          <Button type="SECONDARY" size="S" text={get('reset')} onPress={reset} style={styles.resetButton} />
        }
      />
    </KeyboardAvoidingView>
  );
});

interface ResultSectionsProps extends NoResultsProps {
  sections: readonly ResultGroup[];
  /** Identifies the content, for example the sport and the day. The list scrolls to the top when this text changes. */
  subject: string;
  onEndReached?: () => void;
  isNextPageLoading?: boolean;
}

/** Shows the results of matches below the names of their tournaments. */
export const ResultSections = observer(
  ({ sections, subject, onEndReached, isNextPageLoading, ...request }: ResultSectionsProps) => {
    const rows = useMemo(() => toRows(sections), [sections]);
    return (
      <View style={[styles.list, { backgroundColor: useTokenSubTheme().Surface.BgPrimary }]}>
        <WindowedList
          key={subject}
          data={rows}
          keyExtractor={getRowKey}
          getItemType={getRowType}
          isSticky={isTitle}
          renderItem={renderRow}
          onEndReached={onEndReached}
          footer={
            isNextPageLoading ? (
              <View style={styles.footer}>
                <Spinner />
              </View>
            ) : undefined
          }
          empty={<NoResults {...request} />}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  tournament: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 36, paddingHorizontal: 16 },
  tournamentName: { flex: 1 },
  footer: { alignItems: 'center', padding: 16 },
  resetButton: { marginTop: 16 },
});
