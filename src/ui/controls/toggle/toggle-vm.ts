import { makeAutoObservable } from 'mobx';
import { container } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';

interface ToggleOptions {
  enabled?: boolean;
  /** Told of each press; whether the setting changes is its business. */
  onPress: () => void;
  /** Each press also flips the switch itself. */
  changeOnPress?: boolean;
}

export class ToggleVM {
  enabled: boolean;
  readonly #onPress: () => void;
  readonly #changeOnPress: boolean;

  constructor({ enabled = false, onPress, changeOnPress = false }: ToggleOptions) {
    this.enabled = enabled;
    this.#onPress = onPress;
    this.#changeOnPress = changeOnPress;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  toggle() {
    this.#onPress();
    container.get(IHapticFeedbackServiceTid).callHapticFeedback('impactLight');
    if (this.#changeOnPress) this.enabled = !this.enabled;
  }
}

export const createToggle = (enabled: boolean, onPress: () => void) => new ToggleVM({ enabled, onPress });
