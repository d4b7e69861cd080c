import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { PlatformWebViewProps } from './types';

export type { PlatformWebViewProps, WebViewHandle } from './types';

export const PlatformWebView = ({ ref, ...props }: PlatformWebViewProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));
  return <WebView {...props} ref={view} />;
};
