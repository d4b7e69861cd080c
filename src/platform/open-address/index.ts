import { Linking } from 'react-native';

/** Opens an address in the app that handles it. Does nothing if there is none or opening fails. */
export const openAddress = async (address: string) => {
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch {}
};
