import { StyleSheet, View } from 'react-native';
import { FullScreenLoader } from '@/ui/loaders';
import { WebView } from '@/ui/web-view';
import { usePageLoading } from '@/ui/web-view/usePageLoading';

/** Pages that paint no ground are written for a white one. */
const PAGE_GROUND = '#FFFFFF';

const keepPage = () => {};

interface PartnerPageProps {
  uri: string;
  /** Until the first page has loaded, or failed. */
  hasLoader?: boolean;
}

/** A page of another company, below the title of a screen. */
export const PartnerPage = ({ uri, hasLoader = false }: PartnerPageProps) => {
  const [isLoading, endLoading] = usePageLoading();
  return (
    <View style={styles.place}>
      <WebView
        source={{ uri }}
        stepsBack
        allowsInlineMediaPlayback
        htmlBodyBgColor={PAGE_GROUND}
        setError={keepPage}
        onLoadEnd={endLoading}
        // Not while there is none: the dark theme would flash.
        style={!isLoading && styles.page}
      />
      {hasLoader && isLoading && <FullScreenLoader style={styles.loader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { flex: 1 },
  page: { backgroundColor: PAGE_GROUND },
  loader: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
});
