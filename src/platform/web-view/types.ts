import type { ReactNode, Ref } from 'react';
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
  /** The page can't be had. Browsers don't tell. */
  onError?: () => void;
  /** The page has another address. A browser hides those of other sites. */
  onNavigationStateChange?: (state: { url: string }) => void;
  /** The page called `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
}

/** What browsers see to by themselves. */
interface PhoneSettings {
  /**
   * Stands in place of a page that can't be had. A form isn't sent again: `tryAgain` then opens the page that has
   * answered it, and is absent if there was none.
   */
  renderFailure?: (tryAgain?: () => void) => ReactNode;
  /** The user has followed a link for which there is no app. */
  onMissingApp?: () => void;
  /** A new window takes the page's place, and has its cookies. Elsewhere it opens outside of the app. */
  keepsWindows?: boolean;
  /** While this says yes, Android's way back leads through the page's own history first. */
  takesWayBack?: () => boolean;
}

export type PlatformWebViewProps = Omit<
  WebViewProps,
  keyof WebViewEvents | 'ref' | 'source' | 'originWhitelist' | 'renderError'
> &
  WebViewEvents &
  PhoneSettings & { ref?: Ref<WebViewHandle>; source?: WebViewProps['source'] | PostedForm };
