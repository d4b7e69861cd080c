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
 * Plays while the services start. Without a connection its last picture stays until there is one, and says so. A page has played the
 * logo before the app was there, and covers this screen as long as it is connected.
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

  // While the ring still covers the first screen: that one would jump up when the bar takes its room.
  const isEnding = isLogoAnimationComplete && !!isConnected;
  useEffect(() => {
    if (isEnding) showNavbar();
  }, [isEnding, showNavbar]);

  useEffect(() => {
    if (isOffline) pageSplash?.remove();
  }, [isOffline]);

  return (
    <View style={styles.screen}>
      {/* There from the start: once the connection is lost, a browser couldn't load it any more. */}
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
