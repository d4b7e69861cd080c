import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';

export interface WebViewHandle {
  goBack(): void;
  reload(): void;
}

/** What a page tells, reduced to what every device knows of it. */
interface WebViewEvents {
  onLoadEnd?: () => void;
  /** The page has another address. A browser hides those of other sites. */
  onNavigationStateChange?: (state: { url: string }) => void;
  /** The page called `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
}

export type PlatformWebViewProps = Omit<WebViewProps, keyof WebViewEvents | 'ref'> &
  WebViewEvents & { ref?: Ref<WebViewHandle> };
