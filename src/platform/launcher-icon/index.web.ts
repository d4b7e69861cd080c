import second from '@/assets/images/app-icons/ic_launcher2.png';
import third from '@/assets/images/app-icons/ic_launcher3.png';

/**
 * False because browsers don't remember the icon that the user has chosen for the app. The app must set it again after
 * each reload.
 */
export const keepsLauncherIcon = false;

const addressOf = (picture: unknown) => (picture as { uri: string }).uri;
const others: Record<string, string | undefined> = {
  ic_launcher2: addressOf(second),
  ic_launcher3: addressOf(third),
};

let first: string | undefined;

/** Sets the icon of the browser tab. */
export const setLauncherIcon = async (name: string) => {
  const link = document.querySelector<HTMLLinkElement>('link[rel~="icon"]');
  if (!link) return false;
  first ??= link.href;
  link.href = others[name] ?? first;
  return true;
};

export const closeApp = () => {};
