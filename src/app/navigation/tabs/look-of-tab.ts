import { compareShallow, observable, reaction, runInAction } from 'mobx';
import type { StandIns } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import type { TextValues } from '@/localization/fill-text';
import { ILocalizationServiceTid, type LocalizationService } from '@/localization/localization-service';
import { findText } from '@/localization/translator';
import { nextPaint } from '@/platform/event-loop';
import { ISubThemeServiceTid, type SubThemeService } from '@/ui/theme/sub-theme-service';

const readTheme = ({ currentSubTheme, currentSubThemeSettled, colorMap }: SubThemeService) => ({
  currentSubTheme,
  currentSubThemeSettled,
  colorMap,
});

const readLanguage = ({ currentLocale, t }: LocalizationService) => ({
  currentLocale,
  t,
  get: (key: TextKey, values?: TextValues) => findText(t, key, values),
});

/** Returns a copy of the service in which some fields keep their values until they are renewed. */
const holdBack = <Service extends object>(service: Service, read: (service: Service) => Partial<Service>) => {
  const held = observable.box(read(service), { deep: false });
  const fields = Object.keys(held.get()) as (keyof Service)[];
  const getters = fields.map((field) => [field, { get: () => held.get()[field] }]);
  return {
    standIn: Object.create(service, Object.fromEntries(getters)) as Service,
    renew: () => held.set(read(service)),
  };
};

/** Hidden tabs change one after another, so that the app can handle presses in between. */
let turns = Promise.resolve();

/** The theme and language of a tab. A visible tab follows a change at once, and a hidden one later. */
export class LookOfTab {
  readonly standIns: StandIns;
  #isInSight = true;
  #drawn: unknown[];
  readonly #held;
  readonly #services;

  constructor(theme: SubThemeService, localization: LocalizationService) {
    this.#services = { theme, localization };
    this.#drawn = this.#readChoice();
    this.#held = [holdBack(theme, readTheme), holdBack(localization, readLanguage)] as const;
    this.standIns = new Map<symbol, unknown>([
      [ISubThemeServiceTid, this.#held[0].standIn],
      [ILocalizationServiceTid, this.#held[1].standIn],
    ]);
  }

  /** Starts to follow the app's theme and language. Returns a function that stops this. */
  follow() {
    this.#renew();
    return reaction(
      () => this.#readChoice(),
      () => {
        if (this.#isInSight) this.#renew();
        else turns = turns.then(nextPaint).then(() => this.#renew());
      },
    );
  }

  setInSight(isInSight: boolean) {
    this.#isInSight = isInSight;
    if (isInSight) this.#renew();
  }

  #readChoice() {
    const { theme, localization } = this.#services;
    return [theme.currentSubTheme, localization.t, localization.currentLocale];
  }

  /** Renders the whole tab again, unless the theme and the language are unchanged. */
  #renew() {
    const choice = this.#readChoice();
    if (compareShallow(choice, this.#drawn)) return;
    this.#drawn = choice;
    runInAction(() => {
      for (const { renew } of this.#held) renew();
    });
  }
}
