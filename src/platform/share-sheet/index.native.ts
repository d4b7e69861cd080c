import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/**
 * Opens the phone's menu for sharing the picture under this file name, and returns false. In a browser without such a
 * menu, `index.web.ts` saves the picture instead and returns true.
 */
export const sharePicture = async (address: string, name: string) => {
  const picture = new File(address);
  await picture.move(new File(Paths.document, name), { overwrite: true });
  await shareAsync(picture.uri, { mimeType: 'image/png', UTI: 'public.png' });
  return false;
};

/**
 * Opens the phone's menu for sharing the text, and returns false. In a browser without such a menu, `index.web.ts`
 * copies the text instead and returns true.
 */
export const shareText = async (message: string) => {
  await Share.share({ message });
  return false;
};
