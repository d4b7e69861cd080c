import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';

export interface ScreenContainerViewProps {
  children?: ReactNode;
  /** Keeps the content below the status bar. */
  hasTopInset?: boolean;
  hasBottomInset?: boolean;
  /** The background behind the status bar. Ignored if there is a `header`. */
  topInsetColor?: string;
  bottomInsetColor?: string;
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const ScreenContainerView = observer(
  ({
    children,
    hasTopInset = false,
    hasBottomInset = false,
    topInsetColor,
    bottomInsetColor,
    header,
    style,
  }: ScreenContainerViewProps) => {
    const { insets } = useInject(ILayoutServiceTid);
    const top = hasTopInset ? insets.top : 0;
    return (
      <View style={[styles.fill, !!header && { paddingTop: top }]}>
        {header ?? <View style={{ height: top, backgroundColor: topInsetColor }} />}
        <View style={[styles.fill, style]}>{children}</View>
        <View style={{ height: hasBottomInset ? insets.bottom : 0, backgroundColor: bottomInsetColor }} />
      </View>
    );
  },
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
