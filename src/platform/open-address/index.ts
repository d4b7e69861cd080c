import { Linking } from 'react-native';

/** Hands an address to the app that the system opens it with. Without one, or if it fails, nothing happens. */
export const openAddress = async (address: string) => {
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch {}
};
