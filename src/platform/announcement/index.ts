import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * For what comes over the screen by itself: screen readers say it, after what they are saying. Browsers know it by its
 * role; phones would notice only a change of something that was there before.
 */
export const useAnnouncement = (...texts: (string | undefined)[]) => {
  const text = texts.filter(Boolean).join('. ');
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
};
