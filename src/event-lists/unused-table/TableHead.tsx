import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { formattedDate } from '@/core/dates/format';
import { useAppSelector } from '@/core/store';
import { Text } from '@/platform/text';
import { selectSport } from '@/sports-data/reference/selectors';
import { SportIcon } from '@/ui/sport-icon';
import { useTokenSubTheme } from '@/ui/theme';
import type { ColumnSet } from './column-set';
import { getStyleTable } from './styles';

const SportLine = observer(({ sportId }: { sportId: number }) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleTable(tokens);
  const sport = useAppSelector((state) => selectSport(state, sportId));
  return (
    <View style={styles.sport}>
      <SportIcon code={sport?.code} color={tokens.Content.Primary} />
      <Text style={styles.sportName}>{sport?.name}</Text>
    </View>
  );
});

interface TableHeadProps {
  /** The title of the column with the events' names. */
  eventName: string;
  tableBetsHeadersList: ColumnSet<string>;
  tournament?: { sportId: number };
  isFavorite?: boolean;
  /** The position of this header in the table. Only the header at position 0 shows the sport. */
  index: number;
}

/**
 * @kept Not used by this app, but by other apps that share this code and show events in a table. Shows the column
 * titles.
 */
export const TableHead = observer(
  ({ eventName, tableBetsHeadersList, tournament, isFavorite = false, index }: TableHeadProps) => {
    const styles = getStyleTable(useTokenSubTheme());
    const { values, columnWidth } = tableBetsHeadersList;
    return (
      <>
        {tournament && isFavorite && index === 0 && <SportLine sportId={tournament.sportId} />}
        <View style={styles.head}>
          <Text numberOfLines={1} style={[styles.caption, styles.eventsCaption]}>
            {eventName}
          </Text>
          <View style={styles.columnCaptions}>
            {values.map((caption) => (
              <Text key={caption} style={[styles.caption, styles.columnCaption, { minWidth: columnWidth }]}>
                {caption}
              </Text>
            ))}
          </View>
        </View>
      </>
    );
  },
);

export const TableHeadDate = observer(({ eventDate }: { eventDate: string }) => {
  const styles = getStyleTable(useTokenSubTheme());
  return (
    <Text numberOfLines={1} style={[styles.caption, styles.date]}>
      {formattedDate(eventDate)}
    </Text>
  );
});
