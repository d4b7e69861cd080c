import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';

export interface WebViewHandle {
  goBack(): void;
  reload(): void;
}

/** A form that is sent off once, when the view appears. What answers it is the page. */
export interface PostedForm {
  action: string;
  fields: readonly { name: string; value: string }[];
}

/** What a page tells, reduced to what every device knows of it. */
interface WebViewEvents {
  onLoadEnd?: () => void;
  /** The page has another address. A browser hides those of other sites. */
  onNavigationStateChange?: (state: { url: string }) => void;
  /** The page called `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
}

export type PlatformWebViewProps = Omit<WebViewProps, keyof WebViewEvents | 'ref' | 'source'> &
  WebViewEvents & { ref?: Ref<WebViewHandle>; source?: WebViewProps['source'] | PostedForm };
