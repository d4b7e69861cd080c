import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * Returns the address of a PNG picture of the view. In browsers, the address is empty if the view contains a video or
 * another page, because browsers don't allow copying these.
 */
export const captureView = async (view: View) => {
  const path = await captureRef(view);
  return path.startsWith('/') ? `file://${path}` : path;
};
