import { useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { writePostPage } from './post-page';
import type { PlatformWebViewProps } from './types';

export type { PlatformWebViewProps, PostedForm, WebViewHandle } from './types';

export const PlatformWebView = ({ ref, source, ...props }: PlatformWebViewProps) => {
  const view = useRef<WebView>(null);
  // Made once: another text, or the same one given anew, would send the form again.
  const [postPage] = useState(() =>
    source && 'action' in source ? { html: writePostPage(source) } : undefined,
  );
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));
  return <WebView {...props} source={source && 'action' in source ? postPage : source} ref={view} />;
};
