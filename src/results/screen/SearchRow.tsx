import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { InputSearch } from '@/ui/controls/input';

export interface SearchRowProps {
  text: string;
  setText: (text: string) => void;
  autoFocus: boolean;
  hide: () => void;
}

/**
 * Wait before closing the search row, because closing it moves everything below. The user may be pressing something
 * there.
 */
const CLOSE_DELAY_MS = 200;

export const SearchRow = ({ text, setText, autoFocus, hide }: SearchRowProps) => {
  const [isLeftEmpty, setIsLeftEmpty] = useState(false);
  const isEmpty = !text.trim();
  const close = useEffectEvent(() => {
    hide();
    setText('');
  });

  useEffect(() => {
    if (!isLeftEmpty) return;
    const timer = setTimeout(close, CLOSE_DELAY_MS);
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
