import { type ImageRequireSource, StyleSheet } from 'react-native';
import { Picture } from '@/ui/picture';

interface BannerProps {
  source: ImageRequireSource;
  /** Adds rounded corners, for a picture that isn't at the top of a card. */
  curved?: boolean;
}

/** A picture across the page. On wide screens it is cropped, so that the text below it stays visible. */
export const Banner = ({ source, curved }: BannerProps) => (
  <Picture source={source} resizeMode="cover" style={[styles.picture, curved && styles.curved]} />
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', maxHeight: 200, aspectRatio: 1074 / 480 },
  curved: { borderRadius: 16 },
});
