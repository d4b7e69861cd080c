import { makeAutoObservable } from 'mobx';
import { Appearance } from 'react-native';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { LayoutTheme } from '@/core/wire';
import type { AndroidNavbarService } from './android-navbar-service';
import type { SettledTheme } from './themes';
import { ColorTokens } from './tokens';

const STORED_THEME = 'currentSubTheme';

/** Read the system's theme only once, so that the app's colours don't change while it is open. */
const isDarkSystem = Appearance.getColorScheme() === 'dark';

export class SubThemeService {
  /** The theme that the user has chosen. `UNKNOWN` means the system's theme. */
  currentSubTheme: LayoutTheme = LayoutTheme.Light;

  readonly #storageService: MMKVStorageService;
  readonly #navbar: AndroidNavbarService;

  constructor(storageService: MMKVStorageService, navbar: AndroidNavbarService) {
    this.#storageService = storageService;
    this.#navbar = navbar;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get currentSubThemeSettled(): SettledTheme {
    if (this.currentSubTheme !== LayoutTheme.Unknown) return this.currentSubTheme;
    return isDarkSystem ? LayoutTheme.Dark : LayoutTheme.Light;
  }

  get colorMap() {
    return ColorTokens[this.currentSubThemeSettled];
  }

  init() {
    const stored = this.#storageService.storage?.getString(STORED_THEME);
    this.currentSubTheme = Object.values(LayoutTheme).find((theme) => theme === stored) ?? LayoutTheme.Dark;
    this.#navbar.setNavbarBgc(this.currentSubThemeSettled);
  }

  /** Sets the theme. Without an argument, it switches from light to dark, and from any other theme to light. */
  toggle(theme?: LayoutTheme) {
    this.currentSubTheme =
      theme ?? (this.currentSubTheme === LayoutTheme.Light ? LayoutTheme.Dark : LayoutTheme.Light);
    this.#navbar.setNavbarBgc(this.currentSubThemeSettled);
    this.#storageService.storage?.setString(STORED_THEME, this.currentSubTheme);
  }
}

export const ISubThemeServiceTid = createToken<SubThemeService>('ISubThemeService');
