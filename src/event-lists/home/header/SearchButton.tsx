import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { HomeNavigatorScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TouchLayer } from '@/platform/touch-layer';
import { searchProviderActions } from '@/sports-data/search/slice';
import { InputSearch } from '@/ui/controls/input/InputSearch';
import { Touchable } from '@/ui/touchable';

const nothing = () => {};

/** A button that looks like a search field and opens the search screen. */
export const SearchButton = observer(() => {
  const dispatch = useAppDispatch();
  const { navigate } = useInject(INavigationServiceTid);
  const title = useInject(ILocalizationServiceTid).get('search events and tournaments');

  const openSearch = () => {
    dispatch(searchProviderActions.setSearch({ valueSearch: '' }));
    navigate(HomeNavigatorScreenName.Search);
  };

  return (
    <Touchable role="button" aria-label={title} fades onPress={openSearch} style={styles.button}>
      <View aria-hidden style={styles.field}>
        <InputSearch value="" onChangeText={nothing} placeholder={title} editable={false} tabIndex={-1} />
      </View>
      {/* TalkBack can't find the button by touch through the hidden field. */}
      <TouchLayer />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { marginTop: 4, marginBottom: 12, marginHorizontal: 16 },
  field: { pointerEvents: 'none' },
});
