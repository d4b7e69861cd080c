import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullScreenLoader } from '@/ui/loaders';
import { GlobalColors } from '@/ui/theme';

interface WhiteCoverProps {
  children: (onLoadEnd: () => void) => ReactNode;
}

/** Lies over vendors' pages until they have loaded once, white as they are in both themes. */
export const WhiteCover = ({ children }: WhiteCoverProps) => {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.place}>
      {children(() => setIsLoading(false))}
      {isLoading && <FullScreenLoader style={styles.cover} loaderStyle={styles.white} />}
    </View>
  );
};

const white = { backgroundColor: GlobalColors.$Base[0] };

const styles = StyleSheet.create({
  place: { flex: 1, ...white },
  cover: { ...StyleSheet.absoluteFill, ...white },
  white,
});
