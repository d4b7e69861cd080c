import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { noCorrections } from '@/platform/text';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import { selectInputEventsSearch } from '@/sports-data/search/selectors';
import { searchProviderActions } from '@/sports-data/search/slice';
import { Input } from '@/ui/controls/input';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { PageEvent } from '../../pieces/event-fields';

const UPDATE_DELAY_MS = 10;

/**
 * A search field in the event's header. While it is visible, the page only shows markets that match the search text.
 */
export const EventBannerSearch = observer(({ event: { id: eventId, live } }: { event: PageEvent }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const theme = useSubTheme(subThemeEventBannerSearch);
  const dispatch = useAppDispatch();
  const query = useAppSelector((state) => selectInputEventsSearch(state, eventId)) ?? '';
  const [text, setText] = useState(query);
  const update = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // Clear the field if the search text was deleted elsewhere, for example because the user has logged out.
    if (!query) setText('');
  }, [query]);

  const search = (value: string) => {
    setText(value);
    clearTimeout(update.current);
    const send = () => dispatch(searchProviderActions.setSearchQuery({ eventId, value }));
    update.current = setTimeout(send, UPDATE_DELAY_MS);
  };

  const forget = useCallback(() => {
    clearTimeout(update.current);
    dispatch(searchProviderActions.deleteIdSearchQuery({ eventId }));
  }, [dispatch, eventId]);

  const showComments = useCallback(() => {
    const { toggleTabEvent } = live ? liveActions : lineActions;
    dispatch(toggleTabEvent(EEventTabs.Comment, eventId));
  }, [dispatch, live, eventId]);

  useEffect(
    () => () => {
      forget();
      showComments();
    },
    [forget, showComments],
  );

  const clear = () => {
    setText('');
    forget();
  };

  return (
    <View style={[styles.row, theme.row]}>
      <Input
        {...noCorrections}
        size="S"
        autoFocus
        value={text}
        onChangeText={search}
        placeholder={get('search by outcomes')}
        placeholderTextColor={useTokenSubTheme().Content.Secondary}
        rightComponent={() =>
          !!query && (
            <Icon name="Close" color={theme.label.color} accessibilityLabel={get('clear')} onPress={clear} />
          )
        }
        containerStyle={styles.field}
      />
      <Touchable role="button" fades onPress={showComments}>
        <TextComponent text={get('cancel')} size="m14" color={theme.label.color} />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingTop: 12,
    paddingBottom: 24,
    paddingHorizontal: 16,
  },
  field: { width: '80%', flexShrink: 1 },
});

const subThemeEventBannerSearch = makeSubThemeTable(
  { row: { backgroundColor: colors.primary[5] }, label: { color: colors.primary[90] } },
  { row: { backgroundColor: colors.primary[85] }, label: { color: colors.primary[0] } },
);
