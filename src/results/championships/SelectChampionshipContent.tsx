import { observer } from 'mobx-react-lite';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { getListRole } from '@/platform/list-role';
import { Icon } from '@/ui/icon';
import type { PanelContentProps } from '@/ui/overlays/panel';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { selectChampionshipsMenuFilter, selectResultsFilterChampionshipId } from '../whole-day/selectors';
import { resultsProviderActions } from '../whole-day/slice';
import { defaultSelectAllChampionships } from './options';

const ROW_HEIGHT = 40;
const SEPARATOR_HEIGHT = 1;
const ROW_LENGTH = ROW_HEIGHT + SEPARATOR_HEIGHT;

/** The maximum height of the list of tournaments, as a fraction of the window's height. */
const MAX_HEIGHT_RATIO = 0.6;

export const SelectChampionshipContent = observer(({ closePanel }: PanelContentProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const championships = useAppSelector(selectChampionshipsMenuFilter);
  const chosenId = useAppSelector(selectResultsFilterChampionshipId);
  const maxHeight = useWindowDimensions().height * MAX_HEIGHT_RATIO;
  const tokens = useTokenSubTheme();
  const styles = getStyleSelectChampionship(tokens);

  const choose = (championshipId?: string) => {
    dispatch(resultsProviderActions.setChampionshipFilter({ championshipId }));
    closePanel();
  };
  return (
    <View style={styles.panel}>
      <TextComponent
        text={get('championship selection')}
        size="l16"
        weightType="bold"
        position="left"
        color={tokens.Content.Primary}
        style={styles.title}
      />
      <FlatList
        role={getListRole('radiogroup')}
        aria-label={get('championship selection')}
        data={[defaultSelectAllChampionships(get), ...championships]}
        keyExtractor={({ value = '' }) => value}
        getItemLayout={(_, index) => ({ length: ROW_LENGTH, offset: ROW_LENGTH * index, index })}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={() => <View style={styles.separator} />}
        renderItem={({ item: { value, label } }) => (
          <Touchable
            role="radio"
            aria-checked={value === chosenId}
            fades
            onPress={() => choose(value)}
            style={styles.row}
          >
            <TextComponent
              text={label}
              size="m14"
              height="m"
              position="left"
              numberOfLines={1}
              color={tokens.Content.Primary}
              style={styles.label}
            />
            {value === chosenId && <Icon name="Check" size={15} color={tokens.Content.Primary} />}
          </Touchable>
        )}
        style={[styles.list, { maxHeight }]}
      />
    </View>
  );
});

const getStyleSelectChampionship = makeStyleSheetFromTheme(({ Divider }) => ({
  // If there are too many championships for the screen, only their list shrinks. The title above it stays visible.
  panel: { flexShrink: 1, paddingBottom: 20 },
  title: { marginBottom: 8, marginHorizontal: 16 },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  label: { flex: 1 },
  separator: { height: SEPARATOR_HEIGHT, marginHorizontal: 16, backgroundColor: Divider.Primary },
}));
