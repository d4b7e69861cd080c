import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Logo } from '@/api/models/logos';
import { isAndroid, isIOS } from '@/core/config';
import { LogoExtension } from '@/core/wire';
import { Icon } from '@/ui/icon';
import { useImageRetry } from '@/ui/picture';
import { generateHTMLToDisplayLogo, LOGO_LOST } from '@/ui/svg/logo-page';
import { WebView } from '@/ui/web-view';

export const EMBLEM_SIZE = { logoBig: 56, logoSmall: 32 } as const;
export type EEmblemSize = keyof typeof EMBLEM_SIZE;

interface EmblemProps {
  logo?: Logo | null;
  size: EEmblemSize;
}

/**
 * Returns whether a logo must be drawn by a web view. Phones can't draw remote SVG images themselves, but browsers
 * can.
 */
const needsPage = (extension?: LogoExtension) => extension === LogoExtension.Svg && (isAndroid || isIOS);

/**
 * Shows the logo of a team or player. If the logo can't be loaded, a default emblem is visible until a retry succeeds.
 */
const EmblemPicture = ({
  url,
  extension,
  side,
}: {
  url: string;
  extension?: LogoExtension;
  side: number;
}) => {
  const { tries, hasFailed, reportFailure, reportSuccess } = useImageRetry();
  const square = { width: side, height: side };
  return (
    <View style={styles.clip} pointerEvents="none">
      {hasFailed && <Icon name="Emblem" size={side} style={StyleSheet.absoluteFill} />}
      {needsPage(extension) ? (
        <View key={tries} aria-hidden style={square}>
          <WebView
            source={{ html: generateHTMLToDisplayLogo(url, square) }}
            htmlBodyBgColor="transparent"
            scrollEnabled={false}
            setError={reportFailure}
            renderFailure={undefined}
            onMessage={({ nativeEvent }) =>
              nativeEvent.data === LOGO_LOST ? reportFailure() : reportSuccess()
            }
            style={styles.page}
          />
        </View>
      ) : (
        <Image
          key={tries}
          source={{ uri: url }}
          resizeMode="contain"
          onError={reportFailure}
          onLoad={reportSuccess}
          style={square}
        />
      )}
    </View>
  );
};

export const Emblem = memo(({ logo, size }: EmblemProps) => {
  const side = EMBLEM_SIZE[size];
  return logo?.logoUrl ? (
    <EmblemPicture url={logo.logoUrl} extension={logo.extension} side={side} />
  ) : (
    <Icon name="Emblem" size={side} style={styles.clip} />
  );
});

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  page: { backgroundColor: 'transparent' },
});
