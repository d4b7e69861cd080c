import { type RefObject, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import type { Caret, Selected } from './types';
import { keepCaretAmong } from './useKeptCaret';

const SPACES = /\s/g;

/**
 * For the change of a field that shows its text regrouped: the caret stays at the character where it was. `inserted`
 * matches what the field puts in by itself, spaces if nothing else is told.
 */
export const keepCaret = (_: TextInputChangeEvent, inserted = SPACES) => keepCaretAmong(inserted);

/**
 * What a phone tells of the caret comes late: after quick keys it is about an earlier text. So only the user's finger
 * moves it.
 */
class PhoneCaret implements Caret {
  private selected?: Selected;
  private isTouched = false;

  constructor(private readonly input: RefObject<TextInput | null>) {}

  read = () => {
    this.isTouched = false;
    return this.selected;
  };

  put = (place: number) => {
    if (!this.selected) return;
    this.selected = { start: place, end: place };
    this.input.current?.setSelection(place, place);
  };

  props: Caret['props'] = {
    onPressIn: () => {
      this.isTouched = true;
    },
    onSelectionChange: ({ nativeEvent }) => {
      if (this.isTouched) this.selected = nativeEvent.selection;
    },
    onBlur: () => {
      this.selected = undefined;
    },
  };
}

export const useCaret = (input: RefObject<TextInput | null>): Caret =>
  useState(() => new PhoneCaret(input))[0];
