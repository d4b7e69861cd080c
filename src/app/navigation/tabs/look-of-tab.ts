import { compareShallow, observable, reaction, runInAction } from 'mobx';
import type { StandIns } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import type { TextValues } from '@/localization/fill-text';
import { ILocalizationServiceTid, type LocalizationService } from '@/localization/localization-service';
import { findText } from '@/localization/translator';
import { nextPaint } from '@/platform/next-task';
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

/** The service with some of its fields as they were when it was last renewed. */
const holdBack = <Service extends object>(service: Service, read: (service: Service) => Partial<Service>) => {
  const held = observable.box(read(service), { deep: false });
  const fields = Object.keys(held.get()) as (keyof Service)[];
  const getters = fields.map((field) => [field, { get: () => held.get()[field] }]);
  return {
    standIn: Object.create(service, Object.fromEntries(getters)) as Service,
    renew: () => held.set(read(service)),
  };
};

/** Hidden tabs take turns, and let the user's presses in between. */
let turns = Promise.resolve();

/** The theme and the language in which a tab is drawn. They follow the app's at once only while the tab is in sight. */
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

  /** Gives the way to stop. */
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

  /** Draws the whole tab, so only for another look. */
  #renew() {
    const choice = this.#readChoice();
    if (compareShallow(choice, this.#drawn)) return;
    this.#drawn = choice;
    runInAction(() => {
      for (const { renew } of this.#held) renew();
    });
  }
}
