import { createToken } from '@/core/ioc';
import { CommonScreenName, isScreenAvailable, type NavigationService } from '@/core/navigation';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { BottomPanelTypes, type BottomPanelVM, panelContentWith, whenUndisturbed } from '@/ui/overlays/panel';
import { ETypeformEvent } from './typeform-event';

const DAY = 86_400_000;
const DAYS_BETWEEN_INVITATIONS = 30;
const ACTIONS_WITHOUT_INVITATION = 4;

const isMonthPassed = (date?: string) =>
  !date || (Date.now() - Date.parse(date)) / DAY > DAYS_BETWEEN_INVITATIONS;

/**
 * Invites the user to a survey after several actions of the same kind, such as deposits. There is at most one
 * invitation a month for each kind.
 */
export class TypeformService {
  readonly #panel: BottomPanelVM;
  readonly #navigation: NavigationService;
  readonly #storageService: MMKVStorageService;

  constructor(panel: BottomPanelVM, navigation: NavigationService, storageService: MMKVStorageService) {
    this.#panel = panel;
    this.#navigation = navigation;
    this.#storageService = storageService;
  }

  /**
   * Counts the user's actions, such as deposits, and invites the user to a survey after some of them. If the user has
   * pressed "leave feedback" in the profile (`RateApp`), opens the survey at once.
   */
  sendEvent = (event: ETypeformEvent) => {
    if (!isScreenAvailable(CommonScreenName.Typeform)) return;
    if (event === ETypeformEvent.RateApp) {
      this.#navigation.navigate(CommonScreenName.Typeform, { event });
      return;
    }
    const { storage } = this.#storageService;
    if (!storage) return;
    const counter = `counter_${event}`;
    const date = `date_${event}`;
    const count = (storage.getInt(counter) ?? 0) + 1;
    if (count <= ACTIONS_WITHOUT_INVITATION || !isMonthPassed(storage.getString(date))) {
      storage.setInt(counter, count);
      return;
    }
    storage.setInt(counter, 0);
    storage.setString(date, new Date().toISOString());
    const invite = () =>
      this.#panel.openPanel({ component: panelContentWith(BottomPanelTypes.RateApp, { event }) });
    // After a log-in, wait until the log-in page has closed. Otherwise, it would stay open below the survey.
    if (event === ETypeformEvent.Login) whenUndisturbed(this.#panel, this.#navigation, invite);
    else invite();
  };
}

export const ITypeformServiceTid = createToken<TypeformService>('ITypeformServiceTid');
