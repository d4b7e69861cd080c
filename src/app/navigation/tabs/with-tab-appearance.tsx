import { useIsFocused } from '@react-navigation/native';
import { compareShallow, observable, reaction, runInAction } from 'mobx';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { StandInProvider, type StandIns, useInject } from '@/core/ioc';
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

/**
 * Returns a copy of the theme or language service for one tab. The fields that `read` returns keep their values in this
 * copy until `renew` is called. A hidden tab can thus re-render later than the visible one.
 */
const freezeFields = <Service extends object>(
  service: Service,
  read: (service: Service) => Partial<Service>,
) => {
  const frozen = observable.box(read(service), { deep: false });
  const fields = Object.keys(frozen.get()) as (keyof Service)[];
  const getters = fields.map((field) => [field, { get: () => frozen.get()[field] }]);
  return {
    standIn: Object.create(service, Object.fromEntries(getters)) as Service,
    renew: () => frozen.set(read(service)),
  };
};

/**
 * Resolves when all hidden tabs have re-rendered after a change of the theme or language. They re-render one after
 * another, so that the app can handle presses in between.
 */
let lastUpdate = Promise.resolve();

/**
 * The theme and language that a tab shows. After a change of either, the visible tab re-renders first, and then the
 * hidden ones.
 */
export class TabAppearance {
  readonly standIns: StandIns;
  #isVisible = true;
  #drawn: unknown[];
  readonly #copies;
  readonly #services;

  constructor(theme: SubThemeService, localization: LocalizationService) {
    this.#services = { theme, localization };
    this.#drawn = this.#readChoice();
    this.#copies = [freezeFields(theme, readTheme), freezeFields(localization, readLanguage)] as const;
    this.standIns = new Map<symbol, unknown>([
      [ISubThemeServiceTid, this.#copies[0].standIn],
      [ILocalizationServiceTid, this.#copies[1].standIn],
    ]);
  }

  /**
   * From now on, re-renders the tab whenever the app's theme or language changes. Returns a function that ends this.
   */
  follow() {
    this.#renew();
    return reaction(
      () => this.#readChoice(),
      () => {
        if (this.#isVisible) this.#renew();
        else lastUpdate = lastUpdate.then(nextPaint).then(() => this.#renew());
      },
    );
  }

  setVisible(isVisible: boolean) {
    this.#isVisible = isVisible;
    if (isVisible) this.#renew();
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
      for (const { renew } of this.#copies) renew();
    });
  }
}

/**
 * Stores whether the tab is visible. This is a component of its own, so that the rest of the tab doesn't re-render when
 * the user opens it.
 */
const FocusWatcher = ({ appearance }: { appearance: TabAppearance }) => {
  const isVisible = useIsFocused();
  useLayoutEffect(() => appearance.setVisible(isVisible), [appearance, isVisible]);
  return null;
};

/**
 * Gives a tab its own copy of the theme and language. While the tab is hidden, its copy changes later than the app's
 * settings, because updating all tabs at once would take a second.
 */
export const withTabAppearance = (Screen: ComponentType) => () => {
  const theme = useInject(ISubThemeServiceTid);
  const localization = useInject(ILocalizationServiceTid);
  const [appearance] = useState(() => new TabAppearance(theme, localization));
  useEffect(() => appearance.follow(), [appearance]);
  return (
    <StandInProvider standIns={appearance.standIns}>
      <FocusWatcher appearance={appearance} />
      <Screen />
    </StandInProvider>
  );
};
