import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { InputSearch } from '@/ui/controls/input';

export interface SearchRowProps {
  text: string;
  setText: (text: string) => void;
  /** Opened to type at once. */
  autoFocus: boolean;
  hide: () => void;
}

/** The press that takes the focus away ends first: all below the row moves when that closes. */
const PRESS = 200;

export const SearchRow = ({ text, setText, autoFocus, hide }: SearchRowProps) => {
  const [isLeftEmpty, setIsLeftEmpty] = useState(false);
  const isEmpty = !text.trim();
  const close = useEffectEvent(() => {
    hide();
    setText('');
  });

  useEffect(() => {
    if (!isLeftEmpty) return;
    const timer = setTimeout(close, PRESS);
    return () => clearTimeout(timer);
  }, [isLeftEmpty, close]);
  return (
    <View style={styles.row}>
      <InputSearch
        autoFocus={autoFocus}
        value={text}
        onChangeText={setText}
        onFocus={() => setIsLeftEmpty(false)}
        onBlur={() => setIsLeftEmpty(isEmpty)}
        onSubmitEditing={() => isEmpty && close()}
        additionalCancelAction={close}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { paddingVertical: 8, paddingHorizontal: 16 } });
