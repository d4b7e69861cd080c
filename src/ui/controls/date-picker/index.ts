export { DatePicker, type DatePickerProps } from './DatePicker';
export { useDatePicker } from './useDatePicker';
