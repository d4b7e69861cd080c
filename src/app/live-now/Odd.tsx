import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

const FLASH_DURATION = 2000;

export function Odd({ label, odd }: { label: string; odd: number }) {
  const previous = useRef(odd);
  const [change, setChange] = useState<'rose' | 'fell'>();

  useEffect(() => {
    if (odd === previous.current) return;
    setChange(odd > previous.current ? 'rose' : 'fell');
    previous.current = odd;
    const timer = setTimeout(() => setChange(undefined), FLASH_DURATION);
    return () => clearTimeout(timer);
  }, [odd]);

  return (
    <View style={styles.button} accessible accessibilityLabel={`${label}, ${odd.toFixed(2)}`}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.odd, change && styles[change]]}>{odd.toFixed(2)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 10,
    backgroundColor: '#262626',
  },
  label: { color: '#808080', fontSize: 14 },
  odd: { color: '#FFFFFF', fontSize: 14, fontWeight: '600', fontVariant: ['tabular-nums'] },
  rose: { color: '#4DCB4D' },
  fell: { color: '#F54D3D' },
});
