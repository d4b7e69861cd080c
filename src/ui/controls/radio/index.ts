export { CheckMarkRadio } from './CheckMarkRadio';
export { Radio } from './Radio';
export { RadioGroup } from './RadioGroup';
export { CheckMarkRadioVM, RadioVM } from './radio-vm';
export {
  ERadioGroupListType,
  ERadioGroupWrapperType,
  ERadioLabelType,
  type RadioElement,
} from './types';
