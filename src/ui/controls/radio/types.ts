import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import type { LocaleCode } from '@/localization/locale-code';
import type { RadioVM } from './radio-vm';

export const ERadioGroupListType = namesOf('Vertical', 'Horizontal');
export type ERadioGroupListType = keyof typeof ERadioGroupListType;

export const ERadioLabelType = namesOf('Normal', 'Big');
export type ERadioLabelType = keyof typeof ERadioLabelType;

/** The designs for the options of a radio group. */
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

/**
 * An option of a radio group. Most fields are only shown in some designs. For example, only the design "Language" shows
 * `locale`.
 */
export interface RadioElement {
  id: string;
  /**
   * The visible text of the option. If the `wrapperType` of the radio group is "Icon", this is the key of a translated
   * text instead.
   */
  label?: string;
  /** The option's name for screen readers, if the option shows only a picture. */
  accessibilityLabel?: string;
  preview?: ImageSourcePropType;
  ImageComponent?: ReactNode;
  /** An image beside the ring of a `Radio`. Options with a check mark don't show this image. */
  imgSource?: ImageSourcePropType;
  locale?: LocaleCode;
  /** The last digits of a bank card, such as 4242, if the user chooses between cards. */
  paymentTitle?: string;
  /** The text beside the option, such as a phone number, or the key of a translated text. */
  valueApproveMethod?: string;
}

export interface RadioWrapperProps extends RadioElement {
  vm: RadioVM;
  /** The circle or check mark that shows whether this option is selected. */
  children?: ReactNode;
}
