import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import type { LocaleCode } from '@/localization/locale-code';
import type { RadioVM } from './radio-vm';

export const ERadioGroupListType = namesOf('Vertical', 'Horizontal');
export type ERadioGroupListType = keyof typeof ERadioGroupListType;

export const ERadioLabelType = namesOf('Normal', 'Big');
export type ERadioLabelType = keyof typeof ERadioLabelType;

/** How a group draws each of its choices. */
export const ERadioGroupWrapperType = namesOf(
  'Default',
  'Image',
  'Language',
  'Chips',
  'Card',
  'ApproveMethod',
  'Icon',
);
export type ERadioGroupWrapperType = keyof typeof ERadioGroupWrapperType;

/** One choice. Beside `id` and `label`, each wrapper reads what it shows. */
export interface RadioElement {
  id: string;
  /** A text; only under an icon it is the key of one. */
  label?: string;
  /** What a picture without a label is called for those who can't see it. */
  accessibilityLabel?: string;
  preview?: ImageSourcePropType;
  ImageComponent?: ReactNode;
  /** Beside the classic mark. */
  imgSource?: ImageSourcePropType;
  locale?: LocaleCode;
  /** The end of a card's number. */
  paymentTitle?: string;
  /** The key of a text, or the text itself. */
  valueApproveMethod?: string;
}

export interface RadioWrapperProps extends RadioElement {
  vm: RadioVM;
  /** The mark of the choice. */
  children?: ReactNode;
}
