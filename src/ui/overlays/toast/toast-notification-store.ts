import { makeAutoObservable, observableRef } from 'mobx';
import type { StyleProp, ViewStyle } from 'react-native';
import { createToken } from '@/core/ioc';
import type { HapticFeedbackService } from '@/core/services/haptic-feedback-service';
import { namesOf } from '@/core/utils/names-of';
import type { IconName } from '@/ui/icon';

export const EToastNotificationType = namesOf('DEFAULT', 'SUCCESS', 'ERROR', 'WARNING');
export type EToastNotificationType = keyof typeof EToastNotificationType;

export interface IToastNotificationConfig {
  title?: string;
  subtitle?: string;
  type?: EToastNotificationType;
  iconName?: IconName;
  styleProps?: StyleProp<ViewStyle>;
  textColor?: string;
  /** True if newer messages must wait until this one has been visible for its full time. */
  isLasting?: boolean;
}

/**
 * Stores the short messages that the app shows at the top of the screen, for example when the user must log in again.
 */
export class ToastNotificationStore {
  /** The visible message, followed by the messages that will be shown after it. */
  notificationConfigs: readonly IToastNotificationConfig[] = [];
  /**
   * Counts removed messages, so that each message gets a new React key even if it is the same object as the last one.
   */
  removed = 0;

  readonly #hapticService: HapticFeedbackService;

  constructor(hapticService: HapticFeedbackService) {
    this.#hapticService = hapticService;
    makeAutoObservable(this, { notificationConfigs: observableRef }, { autoBind: true });
  }

  addNotification(config: IToastNotificationConfig) {
    this.#hapticService.callHapticFeedback('notificationSuccess');
    this.notificationConfigs = [...this.notificationConfigs, config];
  }

  removeNotification() {
    this.notificationConfigs = this.notificationConfigs.slice(1);
    this.removed += 1;
  }

  /** Removes a message that has turned out to be wrong. Takes the same object as `addNotification`. */
  takeBack(config: IToastNotificationConfig) {
    if (this.notificationConfigs[0] === config) this.removeNotification();
    else this.notificationConfigs = this.notificationConfigs.filter((other) => other !== config);
  }
}

export const IToastNotificationStoreTid = createToken<ToastNotificationStore>('IToastNotificationStore');
