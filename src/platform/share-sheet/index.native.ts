import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/**
 * Opens the phone's menu for sharing the picture under this file name. Returns whether the picture was saved instead,
 * which only happens in browsers.
 */
export const sharePicture = async (address: string, name: string) => {
  const picture = new File(address);
  await picture.move(new File(Paths.document, name), { overwrite: true });
  await shareAsync(picture.uri, { mimeType: 'image/png', UTI: 'public.png' });
  return false;
};

/**
 * Opens the phone's menu for sharing the text. Returns whether the text was copied instead, which only happens in
 * browsers.
 */
export const shareText = async (message: string) => {
  await Share.share({ message });
  return false;
};
