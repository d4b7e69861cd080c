import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import {
  selectFetchItemsError,
  selectFetchItemsLoading,
  selectInputSearch,
} from '@/sports-data/search/selectors';
import { searchProviderActions } from '@/sports-data/search/slice';
import { FailedComponent, NoDataComponent } from '@/ui/blocks';
import { SkeletonMask } from '@/ui/loaders';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { SearchItemSkeleton } from '../item/SearchItem';
import { SearchResultItemsList } from './SearchResultItemsList';

interface Outcome {
  text: string;
  hasFailed: boolean;
}

/**
 * Returns whether the last finished search for the typed text has failed. Returns undefined until the first search for
 * this text has finished.
 */
export const useSearchOutcome = () => {
  const text = useAppSelector(selectInputSearch);
  const isLoading = useAppSelector(selectFetchItemsLoading);
  const hasFailed = !!useAppSelector(selectFetchItemsError);
  const [outcome, setOutcome] = useState<Outcome>();

  if (!isLoading && (outcome?.text !== text || outcome.hasFailed !== hasFailed)) {
    setOutcome({ text, hasFailed });
  }
  return outcome?.text === text ? outcome : undefined;
};

/** The app only searches after the user has typed this many characters. */
const MIN_TEXT_LENGTH = 3;
const RETRY_DELAY_MS = 5000;

const Hint = observer(({ text }: { text: TextKey }) => (
  <NoDataComponent
    icon="Search"
    title={useInject(ILocalizationServiceTid).get(text)}
    containerStyle={styles.hint}
  />
));

const SearchResultSkeleton = () => (
  <SkeletonMask style={styles.rows}>
    {Array.from({ length: 10 }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all equal
      <SearchItemSkeleton key={index} />
    ))}
  </SkeletonMask>
);

/** Shows that the search failed, and repeats it after a delay. */
const FailedSearch = ({ text }: { text: string }) => {
  const dispatch = useAppDispatch();
  const error = useAppSelector(selectFetchItemsError);
  useFocusEffect(
    useCallback(() => {
      if (!error) return;
      const searchAgain = () => dispatch(searchProviderActions.setSearch({ valueSearch: text }));
      const timer = setTimeout(searchAgain, RETRY_DELAY_MS);
      return () => clearTimeout(timer);
    }, [dispatch, text, error]),
  );
  return <FailedComponent />;
};

const Content = () => {
  const text = useAppSelector(selectInputSearch);
  const outcome = useSearchOutcome();
  if (!text) return <Hint text="search description" />;
  if (text.length < MIN_TEXT_LENGTH) return <Hint text="more symbols for search" />;
  if (!outcome) return <SearchResultSkeleton />;
  return outcome.hasFailed ? <FailedSearch text={text} /> : <SearchResultItemsList />;
};

export const SearchResult = observer(() => (
  <View style={getStyleSearchResult(useTokenSubTheme()).panel}>
    <Content />
  </View>
));

const styles = StyleSheet.create({
  hint: { alignItems: 'center', marginTop: 150, marginHorizontal: 16 },
  rows: { marginTop: 4, marginHorizontal: 16 },
});

const getStyleSearchResult = makeStyleSheetFromTheme(({ Surface }) => ({
  panel: {
    flex: 1,
    marginTop: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: Surface.BgSecondary,
  },
}));
