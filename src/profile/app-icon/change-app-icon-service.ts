import { makeAutoObservable } from 'mobx';
import { isAndroid, isIOS } from '@/core/config';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { enumIncludes } from '@/core/utils/values';
import { closeApp, keepsLauncherIcon, setLauncherIcon } from '@/platform/launcher-icon';
import { EIcons, EIconsIOS } from './icon-names';

const STORED_ICON = 'currentAppIcon';

/** The first one is the app's own, which the system knows by no name. */
const systemNameOf = (icon: EIcons) => {
  if (icon === EIcons.Icon1) return '';
  return isIOS ? EIconsIOS[icon] : icon;
};

export class ChangeAppIconService {
  /** Only what the system has switched to; unset until `init`. */
  currentIcon?: EIcons = undefined;

  readonly #storageService: MMKVStorageService;

  constructor(storageService: MMKVStorageService) {
    this.#storageService = storageService;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  init() {
    const stored = this.#storageService.storage?.getString(STORED_ICON);
    const icon = enumIncludes(EIcons, stored) ? stored : EIcons.Icon1;
    this.currentIcon = icon;
    if (!keepsLauncherIcon) void setLauncherIcon(systemNameOf(icon));
  }

  /** Android shows the new icon after a new start, so the app closes itself there. */
  async changeAppIcon(icon: string) {
    if (!enumIncludes(EIcons, icon)) return;
    try {
      if (await setLauncherIcon(systemNameOf(icon))) this._settle(icon);
      if (isAndroid) closeApp();
    } catch {
      // The icon in use stays.
    }
  }

  _settle(icon: EIcons) {
    this.currentIcon = icon;
    this.#storageService.storage?.setString(STORED_ICON, icon);
  }
}

export const IChangeAppIconServiceTid = createToken<ChangeAppIconService>('IChangeAppIconService');
