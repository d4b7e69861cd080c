import { StyleSheet, View } from 'react-native';
import { InputSearch } from '@/ui/controls/input';

export interface SearchRowProps {
  text: string;
  setText: (text: string) => void;
  /** Opened to type at once. */
  autoFocus: boolean;
  hide: () => void;
}

export const SearchRow = ({ text, setText, autoFocus, hide }: SearchRowProps) => {
  const close = () => {
    hide();
    setText('');
  };
  const closeIfEmpty = () => {
    if (!text.trim()) close();
  };
  return (
    <View style={styles.row}>
      <InputSearch
        autoFocus={autoFocus}
        value={text}
        onChangeText={setText}
        onBlur={closeIfEmpty}
        onSubmitEditing={closeIfEmpty}
        additionalCancelAction={close}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { paddingVertical: 8, paddingHorizontal: 16 } });
