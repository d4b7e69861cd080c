import { makeAutoObservable } from 'mobx';
import { container } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { namesOf } from '@/core/utils/names-of';

interface ToggleOptions {
  enabled?: boolean;
  /** Turns the setting on or off, such as the dark theme. Called at each press. */
  onPress: () => void;
  /**
   * True if the switch changes as soon as it is pressed. By default, it only changes when the parent component passes a
   * new view model.
   */
  changeOnPress?: boolean;
}

/** The states of a switch: `Active` means on, and `Disabled` means off. The other two are unused. */
export const EToggleState = namesOf('Active', 'Activation', 'Disabled', 'Deactivation');
export type EToggleState = keyof typeof EToggleState;

export class ToggleVM {
  _state: EToggleState;
  readonly #onPress: () => void;
  readonly #changeOnPress: boolean;

  constructor({ enabled = false, onPress, changeOnPress = false }: ToggleOptions) {
    this._state = enabled ? EToggleState.Active : EToggleState.Disabled;
    this.#onPress = onPress;
    this.#changeOnPress = changeOnPress;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get enabled() {
    return this._state !== EToggleState.Disabled;
  }

  enable() {
    this._state = EToggleState.Active;
  }

  disable() {
    this._state = EToggleState.Disabled;
  }

  toggle() {
    this.#onPress();
    container.get(IHapticFeedbackServiceTid).callHapticFeedback('impactLight');
    if (!this.#changeOnPress) return;
    if (this.enabled) this.disable();
    else this.enable();
  }
}

export const createToggle = (enabled: boolean, onPress: () => void) => new ToggleVM({ enabled, onPress });
