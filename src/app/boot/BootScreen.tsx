import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import boot from '@/assets/images/bootsplash/boot.png';
import { useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { pageSplash } from '@/platform/page-splash';
import { Icon } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';
import { IAndroidNavbarServiceTid } from '@/ui/theme/android-navbar-service';
import { BootLogo } from './BootLogo';
import { BootOffline } from './BootOffline';
import { BootShape } from './BootShape';
import { IBootScreenVMTid } from './boot-screen-vm';
import { PageRing } from './PageRing';

/**
 * Plays an animation of the app's logo before the first screen opens. Without a connection, shows a message and the
 * last picture of the animation. In browsers, the splash screen of the web page covers this screen, unless there is no
 * connection.
 */
export const BootScreen = observer(() => {
  const { init } = useInject(IBootScreenVMTid);
  const { isConnected } = useInject(INetworkServiceTid);
  const { hideNavbar, showNavbar } = useInject(IAndroidNavbarServiceTid);
  const [isLogoAnimationComplete, setLogoAnimationComplete] = useState(!!pageSplash);
  const completeLogo = useCallback(() => setLogoAnimationComplete(true), []);
  const isOffline = isConnected === false;

  useEffect(() => {
    init();
    hideNavbar();
    return showNavbar;
  }, [init, hideNavbar, showNavbar]);

  // Show Android's navigation bar as soon as the last part of the animation begins. The bar moves the content of the
  // screen up, and the animation hides this from the user.
  const isEnding = isLogoAnimationComplete && !!isConnected;
  useEffect(() => {
    if (isEnding) showNavbar();
  }, [isEnding, showNavbar]);

  useEffect(() => {
    if (isOffline) pageSplash?.remove();
  }, [isOffline]);

  return (
    <View style={styles.screen}>
      {/* Load the picture at once, because a browser can't load it after the connection was lost. */}
      <Image source={boot} style={[styles.still, isLogoAnimationComplete && !isConnected && styles.shown]} />
      {!isLogoAnimationComplete && <BootLogo onComplete={completeLogo} />}
      {isEnding && (pageSplash ? <PageRing /> : <BootShape />)}
      {isLogoAnimationComplete && isOffline && <BootOffline />}
      {(isOffline || !pageSplash) && <Icon name="Beta" style={styles.beta} />}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: GlobalColors.$Base[95],
  },
  still: { position: 'absolute', opacity: 0 },
  shown: { opacity: 1 },
  beta: { position: 'absolute', bottom: 0 },
});
