import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/** So many milliseconds after the finger has left, a swiped page is but a few points from its place. */
const WAY = 350;
const FEW_POINTS = 8;

/**
 * Focuses the page, whose view gets the ref, as soon as a swipe has brought it. The pager of browsers would do so only
 * when nothing moves any more, and until then the page neither loads nor is marked in its bar. Away is a page that no
 * finger can reach either: one that a swipe brings can be scrolled before it's there.
 */
export const useArrival = (name: string) => {
  const page = useRef<View>(null);
  const isFocused = useIsFocused();
  const [isSwiped, setIsSwiped] = useState(false);
  const navigation = useNavigation<MaterialTopTabNavigationProp<ParamListBase>>();

  useEffect(() => {
    if (isFocused) return;
    let timer: ReturnType<typeof setTimeout>;
    const focusIfThere = () =>
      page.current?.measureInWindow((left) => {
        if (Math.abs(left) < FEW_POINTS) navigation.navigate(name);
        else setIsSwiped(false);
      });
    const stopFollowing = [
      navigation.addListener('swipeStart', () => setIsSwiped(true)),
      navigation.addListener('swipeEnd', () => {
        clearTimeout(timer);
        timer = setTimeout(focusIfThere, WAY);
      }),
    ];
    return () => {
      for (const stop of stopFollowing) stop();
      clearTimeout(timer);
      setIsSwiped(false);
    };
  }, [isFocused, navigation, name]);

  return { page, isAway: !isFocused && !isSwiped };
};
