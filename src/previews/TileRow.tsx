import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { globalConfig } from '@/core/config';
import { useTokenSubTheme } from '@/ui/theme';
import { Row } from './Sample';

/** A row with the background of the balance card, for buttons that are designed for this card. */
export const TileRow = observer(({ children }: PropsWithChildren) => {
  const { Surface } = useTokenSubTheme();
  const backgroundColor = globalConfig.FEATURE_FLAGS.PROFILE_MAIN ? Surface.AccentPrimary : Surface.BgPrimary;
  return <Row style={[styles.ground, { backgroundColor }]}>{children}</Row>;
});

const styles = StyleSheet.create({ ground: { flexWrap: 'nowrap', padding: 10, borderRadius: 16 } });
