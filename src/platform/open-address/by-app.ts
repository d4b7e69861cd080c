import { Linking } from 'react-native';

/** Scripts, files and what only a browser shows: no page may have the phone open them. */
const REFUSED =
  /^(javascript|vbscript|data|blob|file|filesystem|content|resource|android\.resource|about|view-source|chrome|jar):/i;

/**
 * What an Android browser makes of `intent://pay#Intent;scheme=bank;…;end`: the address for the app, and the page for who
 * hasn't got it. One that names a part of an app is refused, as it may be a part that isn't for others.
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
 * Hands an address that a page leads to over to the app that it is for, and tells whether there is one. Doesn't ask
 * before: phones deny every app that this one's manifest doesn't name.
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
