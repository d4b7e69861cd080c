import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Lets screen readers read a message that appears by itself, after their current sentence. Browsers do this for
 * elements with an `alert` or `status` role, but phones only for changes of existing elements.
 */
export const useAnnouncement = (...texts: (string | undefined)[]) => {
  const text = texts.filter(Boolean).join('. ');
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
};
