import { makeAutoObservable } from 'mobx';
import { container } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { namesOf } from '@/core/utils/names-of';

interface ToggleOptions {
  enabled?: boolean;
  /** Told of each press; whether the setting changes is its business. */
  onPress: () => void;
  /** Each press also flips the switch itself. */
  changeOnPress?: boolean;
}

/** The two between on and off pass within one step: whoever looks sees the switch on, or off. */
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
