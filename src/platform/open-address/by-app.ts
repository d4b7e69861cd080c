import { Linking } from 'react-native';

/**
 * The beginnings of addresses that the app never opens for a web page, because they could run scripts or read files on
 * the phone.
 */
const REFUSED =
  /^(javascript|vbscript|data|blob|file|filesystem|content|resource|android\.resource|about|view-source|chrome|jar):/i;

/**
 * Reads an Android address such as `intent://pay#Intent;scheme=bank;…;end`. Returns the address for the app, and the
 * web page for users who don't have the app. Returns neither if the address names an internal part of the app
 * (`component` or `SEL`), because web pages must not open these.
 */
const readIntent = (address: string) => {
  const [target = '', description = ''] = address.slice('intent:'.length).split('#Intent;');
  const fields = new Map(
    description.split(';').map((field) => {
      const [name = '', ...value] = field.split('=');
      return [name, decodeURIComponent(value.join('='))];
    }),
  );
  if (fields.has('component') || fields.has('SEL')) return [];
  const scheme = fields.get('scheme');
  const page = fields.get('S.browser_fallback_url') ?? '';
  return [scheme ? `${scheme}:${target}` : '', /^https?:/i.test(page) ? page : ''];
};

/**
 * Opens an address from a web page in the app that handles it, such as a banking app. Returns false if no app does.
 * Doesn't check first whether such an app is installed, because phones only tell this for apps that are listed in this
 * app's manifest.
 */
export const openByApp = async (address: string) => {
  try {
    for (const candidate of /^intent:/i.test(address) ? readIntent(address) : [address]) {
      if (!candidate || REFUSED.test(candidate)) continue;
      const isOpen = await Linking.openURL(candidate).then(
        () => true,
        () => false,
      );
      if (isOpen) return true;
    }
  } catch {}
  return false;
};
