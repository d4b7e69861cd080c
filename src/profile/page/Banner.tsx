import { type ImageRequireSource, StyleSheet } from 'react-native';
import { Picture } from '@/ui/picture';

interface BannerProps {
  source: ImageRequireSource;
  /** Where it stands by itself, not at the top of a card. */
  curved?: boolean;
}

/** A picture across the page. On a wide one it is cropped, or the text below it would be out of sight. */
export const Banner = ({ source, curved }: BannerProps) => (
  <Picture source={source} alt="" resizeMode="cover" style={[styles.picture, curved && styles.curved]} />
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', maxHeight: 200, aspectRatio: 1074 / 480 },
  curved: { borderRadius: 16 },
});
