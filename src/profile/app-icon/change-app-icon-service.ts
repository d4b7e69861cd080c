import { makeAutoObservable } from 'mobx';
import { isAndroid, isIOS } from '@/core/config';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { enumIncludes } from '@/core/utils/values';
import { closeApp, keepsLauncherIcon, setLauncherIcon } from '@/platform/launcher-icon';

/** The names of the icons on Android. The app also uses them as ids on iOS. */
export const EIcons = { Icon1: 'ic_launcher1', Icon2: 'ic_launcher2', Icon3: 'ic_launcher3' } as const;
export type EIcons = (typeof EIcons)[keyof typeof EIcons];

const EIconsIOS: Record<EIcons, string> = {
  ic_launcher1: 'icLauncher1',
  ic_launcher2: 'icLauncher2',
  ic_launcher3: 'icLauncher3',
};

const ICON_KEY = 'currentAppIcon';

/** Returns the name that the phone's system uses for an icon. For the default icon, this is an empty text. */
const systemNameOf = (icon: EIcons) => {
  if (icon === EIcons.Icon1) return '';
  return isIOS ? EIconsIOS[icon] : icon;
};

export class ChangeAppIconService {
  /** The app's icon on the phone's home screen. Undefined until `init` is called. */
  currentIcon?: EIcons = undefined;

  readonly #storageService: MMKVStorageService;

  constructor(storageService: MMKVStorageService) {
    this.#storageService = storageService;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  init() {
    const stored = this.#storageService.storage?.getString(ICON_KEY);
    const icon = enumIncludes(EIcons, stored) ? stored : EIcons.Icon1;
    this.currentIcon = icon;
    if (!keepsLauncherIcon) void setLauncherIcon(systemNameOf(icon));
  }

  /**
   * Changes the app's icon on the phone's home screen. On Android, also closes the app, because the new icon appears
   * only after a restart.
   */
  async changeAppIcon(icon: string) {
    if (!enumIncludes(EIcons, icon)) return;
    try {
      if (await setLauncherIcon(systemNameOf(icon))) this._storeIcon(icon);
      if (isAndroid) closeApp();
    } catch {
      // Keep the current icon if the system refuses the new one.
    }
  }

  _storeIcon(icon: EIcons) {
    this.currentIcon = icon;
    this.#storageService.storage?.setString(ICON_KEY, icon);
  }
}

export const IChangeAppIconServiceTid = createToken<ChangeAppIconService>('IChangeAppIconService');
