import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/**
 * Lets screen readers read a message that appears by itself, after their current sentence. Browsers do this for
 * elements with an `alert` or `status` role, but phones only for changes of existing elements.
 */
export const useAnnouncement = (...texts: (string | undefined)[]) => {
  const text = texts.filter(Boolean).join('. ');
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};

/**
 * Announces a text when it changes, but not the first one, because screen readers find it themselves. If there is a
 * `key`, announces the text only when the key changes.
 */
export const useChangeAnnouncement = (text: string, key: string | null = text) => {
  const lastKey = useRef(key);
  useEffect(() => {
    if (key === lastKey.current) return;
    lastKey.current = key;
    if (text) announce(text);
  }, [text, key]);
};
