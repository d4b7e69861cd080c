import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/** Opens the share sheet with the picture under this file name. Returns true if the picture was saved instead. */
export const sharePicture = async (address: string, name: string) => {
  const picture = new File(address);
  await picture.move(new File(Paths.document, name), { overwrite: true });
  await shareAsync(picture.uri, { mimeType: 'image/png', UTI: 'public.png' });
  return false;
};

/** Opens the share sheet with the text. Returns true if the text was copied instead. */
export const shareText = async (message: string) => {
  await Share.share({ message });
  return false;
};
