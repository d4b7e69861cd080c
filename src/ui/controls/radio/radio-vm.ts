import { makeAutoObservable } from 'mobx';

interface RadioOptions {
  activeId?: string;
  /** Told of each new choice. Whoever can refuse one makes a new view model from what holds then. */
  onChange?: (id: string) => void;
}

/** The one choice of a group. */
export class RadioVM {
  activeId = '';
  onChange?: (id: string) => void = undefined;

  constructor({ activeId, onChange }: RadioOptions = {}) {
    if (activeId) this.activeId = activeId;
    if (onChange) this.onChange = onChange;
    makeAutoObservable(this, { onChange: false }, { autoBind: true });
  }

  setActiveId(id: string) {
    if (id === this.activeId) return;
    this.activeId = id;
    this.onChange?.(id);
  }
}

/** The same under the name of its mark, and no class of its own: in development MobX refuses one with a superclass. */
export { RadioVM as CheckMarkRadioVM };
