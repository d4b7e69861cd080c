import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * The address of a PNG picture of what the view shows now. Empty if the view shows what the device lets nobody copy:
 * in a browser that is another page or a film.
 */
export const takePicture = async (view: View) => {
  const path = await captureRef(view);
  return path.startsWith('/') ? `file://${path}` : path;
};
