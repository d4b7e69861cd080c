import { type RefObject, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import type { Caret, Selected } from './types';
import { keepCaretAmong } from './useRestoredCaret';

const SPACES = /\s/g;

/**
 * Keeps the caret at the same character when a field formats its text. Call this in the field's `onChange`. `inserted`
 * matches the characters that the field inserts itself.
 */
export const keepCaret = (_: TextInputChangeEvent, inserted = SPACES) => keepCaretAmong(inserted);

/**
 * The caret on phones. Phones report its position late: after quick presses, the reported position may belong to an
 * earlier text. So remember the position here, and only accept a reported one after the user has touched the field.
 */
class PhoneCaret implements Caret {
  private selected?: Selected;
  private isTouched = false;

  constructor(private readonly input: RefObject<TextInput | null>) {}

  read = () => {
    this.isTouched = false;
    return this.selected;
  };

  put = (position: number) => {
    if (!this.selected) return;
    this.selected = { start: position, end: position };
    this.input.current?.setSelection(position, position);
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
