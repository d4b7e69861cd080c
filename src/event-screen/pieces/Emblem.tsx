import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Logo } from '@/api/models/logos';
import { isAndroid, isIOS } from '@/core/config';
import { LogoExtension } from '@/core/wire';
import { Icon } from '@/ui/icon';
import { generateHTMLToDisplayLogo } from '@/ui/svg';
import { WebView } from '@/ui/web-view';

export const EMBLEM_SIZE = { logoBig: 56, logoSmall: 32 } as const;
export type EEmblemSize = keyof typeof EMBLEM_SIZE;

interface EmblemProps {
  logo?: Logo | null;
  size: EEmblemSize;
}

/** Browsers draw vectors like any other picture, and can't put a frame into the one that is shared. */
const needsPage = (extension?: LogoExtension) => extension === LogoExtension.Svg && (isAndroid || isIOS);

const ignoreError = () => {};

export const Emblem = memo(({ logo, size }: EmblemProps) => {
  const side = EMBLEM_SIZE[size];
  const square = { width: side, height: side };
  if (!logo?.logoUrl) return <Icon name="Emblem" size={side} style={styles.clip} />;
  return (
    <View style={styles.clip} pointerEvents="none">
      {needsPage(logo.extension) ? (
        <View style={square}>
          <WebView
            source={{ html: generateHTMLToDisplayLogo(logo.logoUrl, square) }}
            htmlBodyBgColor="transparent"
            scrollEnabled={false}
            setError={ignoreError}
            style={styles.page}
          />
        </View>
      ) : (
        <Image source={{ uri: logo.logoUrl }} resizeMode="contain" style={square} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  page: { backgroundColor: 'transparent' },
});
