import second from '@/assets/images/app-icons/ic_launcher2.png';
import third from '@/assets/images/app-icons/ic_launcher3.png';

/** Each page begins with the first icon. */
export const keepsLauncherIcon = false;

const addressOf = (picture: unknown) => (picture as { uri: string }).uri;
const others: Record<string, string | undefined> = {
  ic_launcher2: addressOf(second),
  ic_launcher3: addressOf(third),
};

let first: string | undefined;

/** Gives the browser's tab the icon. */
export const setLauncherIcon = async (name: string) => {
  const link = document.querySelector<HTMLLinkElement>('link[rel~="icon"]');
  if (!link) return false;
  first ??= link.href;
  link.href = others[name] ?? first;
  return true;
};

export const closeApp = () => {};
