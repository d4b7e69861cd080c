import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { BackHandler, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { openByApp } from '../open-address/by-app';
import { writePostPage } from './post-page';
import type { PlatformWebViewProps } from './types';
import { useRestart } from './useRestart';

export type { PlatformWebViewProps, PostedForm, WebViewHandle } from './types';

/** Every address comes before our eyes: the library hands those that it refuses only to apps that the manifest names. */
const ALL_ADDRESSES = ['*'];

const isOfPage = (address: string) => !address || /^(https?|about|data|blob):/i.test(address);

export const PlatformWebView = ({
  ref,
  source,
  renderFailure,
  onMissingApp,
  keepsWindows = false,
  takesWayBack,
  onError,
  onNavigationStateChange,
  ...props
}: PlatformWebViewProps) => {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  const { state, start, fail, end } = useRestart();
  const form = source && 'action' in source ? source : undefined;
  // Made once: another text, or the same one given anew, would send the form again.
  const [formPage, setFormPage] = useState<WebViewProps['source']>(
    () => form && { html: writePostPage(form) },
  );
  const address = useRef('');

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));

  const goBack = useEffectEvent(() => {
    if (!view.current || !canGoBack.current || !takesWayBack?.()) return false;
    view.current.goBack();
    return true;
  });
  const isAsked = !!takesWayBack;
  useEffect(() => {
    if (!isAsked) return;
    const wayBack = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => wayBack.remove();
  }, [isAsked]);

  const giveUp = () => {
    fail();
    onError?.();
    props.onLoadEnd?.();
  };
  const handleEnd = () => {
    canGoBack.current = false;
    if (form || !end()) giveUp();
  };
  const tryAgain = () => {
    if (form) setFormPage({ uri: address.current });
    start();
  };
  const canTryAgain = () => !form || (/^https?:/.test(address.current) && address.current !== form.action);
  const handleError: WebViewProps['onError'] = (event) => {
    // A busy app answers too late whether an address is the page's, and Android has gone there.
    if (isOfPage(event.nativeEvent.url)) return giveUp();
    event.preventDefault();
    view.current?.goBack();
  };

  const open = async (address: string, isUsersWish: boolean) => {
    if (!(await openByApp(address)) && isUsersWish) onMissingApp?.();
  };
  const admit: WebViewProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame, navigationType }) => {
    if (isOfPage(url)) return true;
    // Some frames inside a page call addresses of their own that aren't for any app. Android doesn't tell them apart.
    void open(url, isTopFrame !== false || navigationType === 'click');
    return false;
  };
  const openWindow: WebViewProps['onOpenWindow'] = ({ nativeEvent: { targetUrl } }) => {
    if (targetUrl && !targetUrl.startsWith('about:')) void open(targetUrl, true);
  };

  if (state === 'failed') return renderFailure?.(canTryAgain() ? tryAgain : undefined);
  if (state === 'ended') return <View style={props.style} />;
  return (
    <WebView
      {...props}
      ref={view}
      source={source && 'action' in source ? formPage : source}
      originWhitelist={ALL_ADDRESSES}
      onShouldStartLoadWithRequest={admit}
      setSupportMultipleWindows={!keepsWindows}
      // Such a page may have asked its server first, and the user's press is long past.
      javaScriptCanOpenWindowsAutomatically={keepsWindows}
      onOpenWindow={keepsWindows ? undefined : openWindow}
      // An iPhone shows nothing of a file that the page offers, and keeps none.
      onFileDownload={({ nativeEvent }) => void open(nativeEvent.downloadUrl, true)}
      onLoadProgress={({ nativeEvent }) => {
        canGoBack.current = nativeEvent.canGoBack;
      }}
      onNavigationStateChange={(page) => {
        canGoBack.current = page.canGoBack;
        address.current = page.url;
        onNavigationStateChange?.(page);
      }}
      onError={handleError}
      onContentProcessDidTerminate={handleEnd}
      onRenderProcessGone={handleEnd}
    />
  );
};
