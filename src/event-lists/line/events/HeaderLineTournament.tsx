import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { Event } from '@/api/models/events';
import { HeaderRounded } from '@/ui/header/HeaderRounded';
import { usePageTitle } from '@/ui/page-title';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { LineFilterTopTime } from '../filters/LineFilterTopTime';

interface HeaderLineTournamentProps {
  /** The tournament's name in the list from which the user opened it. */
  name: string;
  events: readonly Event[];
}

/** The header above a tournament's upcoming events: the tournament's name, and filters such as "the next two hours". */
export const HeaderLineTournament = observer(({ name, events }: HeaderLineTournamentProps) => {
  const { Content } = useTokenSubTheme();
  // Prefer the name in the events, because they are requested again after a change of language.
  const title = events[0]?.tournament.name || name;
  const heading = usePageTitle(title);
  return (
    <HeaderRounded>
      <TextComponent
        ref={heading}
        role="heading"
        text={title}
        size="m14"
        weightType="semibold"
        height="m"
        position="center"
        color={Content.Primary}
        numberOfLines={2}
        style={styles.title}
      />
      <LineFilterTopTime style={styles.filters} />
    </HeaderRounded>
  );
});

const styles = StyleSheet.create({
  title: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
  filters: { paddingTop: 8, paddingBottom: 12, paddingLeft: 12 },
});
