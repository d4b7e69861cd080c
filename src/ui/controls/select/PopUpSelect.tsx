import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InputSearch } from '../input';
import { Select } from './Select';
import type { SelectBaseProps } from './SelectBase';

interface SelectItem extends Pick<SelectBaseProps, 'title' | 'rightText' | 'iconName' | 'bottomText'> {
  onPress?: () => void;
}

/** A list of options with a search field that filters them by title. */
export const PopUpSelect = ({ data }: { data: readonly SelectItem[] }) => {
  const [query, setQuery] = useState('');
  // Ignore the space that keyboards add after a suggested word.
  const wanted = query.trim().toLowerCase();
  const shown = data.filter(({ title }) => title.toLowerCase().includes(wanted));
  return (
    <View style={styles.list}>
      <InputSearch value={query} onChangeText={setQuery} />
      <View>
        {shown.map(({ title, rightText, onPress, iconName, bottomText }, index) => (
          <Select
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat, and rows have no state to lose
            key={index}
            isFirst={index === 0}
            {...{ title, rightText, onPress, iconName, bottomText }}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ list: { width: '100%', gap: 12 } });
