import { Linking } from 'react-native';

/** Schemes of scripts, files and browser pages. A web page must not make the phone open these. */
const REFUSED =
  /^(javascript|vbscript|data|blob|file|filesystem|content|resource|android\.resource|about|view-source|chrome|jar):/i;

/**
 * Reads an Android address such as `intent://pay#Intent;scheme=bank;…;end`. Returns the address for the app, and the
 * web page for users who don't have the app. Refuses addresses that name a part of an app, because that part may not be
 * meant for other apps.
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
 * Opens an address from a web page in the app that handles it. Returns false if no app does. Doesn't ask the system
 * first, because phones only confirm the apps that this app's manifest names.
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
