import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/markets/odd-button/Spinner';
import { useTokenSubTheme } from '@/ui/theme';
import { WindowedList } from '@/ui/windowed-list';
import type { ResultGroup } from '../groups/grouping';
import { EventResultCard } from './EventResultCard';
import { NoResults, type NoResultsProps } from './NoResults';
import { getRowKey, getRowType, isTitle, type ResultRow, toRows } from './rows';
import { TournamentHeader } from './TournamentHeader';

interface ResultSectionsProps extends NoResultsProps {
  sections: readonly ResultGroup[];
  /** Identifies the content, for example the sport and the day. The list scrolls to the top when this text changes. */
  subject: string;
  onEndReached?: () => void;
  isNextPageLoading?: boolean;
}

const renderRow = ({ item }: { item: ResultRow }) =>
  isTitle(item) ? <TournamentHeader tournament={item.tournament} /> : <EventResultCard data={item} />;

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

const styles = StyleSheet.create({ list: { flex: 1 }, footer: { alignItems: 'center', padding: 16 } });
