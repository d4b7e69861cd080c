import { makeAutoObservable } from 'mobx';

interface RadioOptions {
  activeId?: string;
  /**
   * Called when the user selects another option. To reject the choice, create a new view model with the previous
   * `activeId`.
   */
  onChange?: (id: string) => void;
}

/** Stores which option of a radio group is selected. */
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

/**
 * A second name of `RadioVM`, for groups with check marks. It can't be a subclass, because `makeAutoObservable` doesn't
 * support subclasses.
 */
export { RadioVM as CheckMarkRadioVM };
