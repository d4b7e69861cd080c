import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PartBoundary } from '@/core/monitoring';
import { isAndroid } from '@/platform/operating-system';
import { ErrorPage } from '@/ui/screen/ErrorPage';
import { FormScroll } from '@/ui/screen/FormScroll';
import type { PanelContent, PanelContentProps } from './panel-contents';

interface PanelBodyProps extends PanelContentProps {
  Component: PanelContent;
  /** Called with true if the content is taller than the panel, or scrolls by itself. */
  setScrolls: (scrolls: boolean) => void;
}

/**
 * Scrolls content that is taller than the panel. Shorter content doesn't scroll, so that a drag moves the panel
 * instead. Android ensures this itself. There, scrolling stays enabled, because TalkBack finds nothing by touch in a
 * scroll view that is disabled.
 */
export const PanelBody = ({ Component, closePanel, setScrolls }: PanelBodyProps) => {
  const [roomHeight, setRoomHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const isTaller = contentHeight > Math.ceil(roomHeight);
  const scrolls = isTaller || !!Component.scrollsItself;
  useEffect(() => setScrolls(scrolls), [setScrolls, scrolls]);
  const content = (
    <PartBoundary subject={Component} fallback={(retry) => <ErrorPage onRetry={retry} />}>
      <Component closePanel={closePanel} />
    </PartBoundary>
  );
  if (Component.scrollsItself) return content;
  return (
    <FormScroll
      scrollEnabled={isAndroid || isTaller}
      bounces={false}
      showsVerticalScrollIndicator
      onLayout={({ nativeEvent }) => setRoomHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => setContentHeight(height)}
      style={styles.room}
    >
      {content}
    </FormScroll>
  );
};

const styles = StyleSheet.create({ room: { flexGrow: 0 } });
