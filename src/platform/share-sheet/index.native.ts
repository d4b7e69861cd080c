import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/**
 * Opens the phone's menu for sharing the picture under this file name. Always returns false. In browsers without such a
 * menu, the picture is saved, and the result is true.
 */
export const sharePicture = async (address: string, name: string) => {
  const picture = new File(address);
  await picture.move(new File(Paths.document, name), { overwrite: true });
  await shareAsync(picture.uri, { mimeType: 'image/png', UTI: 'public.png' });
  return false;
};

/**
 * Opens the phone's menu for sharing the text. Always returns false. In browsers without such a menu, the text is
 * copied, and the result is true.
 */
export const shareText = async (message: string) => {
  await Share.share({ message });
  return false;
};
