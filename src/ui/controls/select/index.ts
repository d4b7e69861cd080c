export { PopUpSelect } from './PopUpSelect';
export { Select } from './Select';
export { SelectBase } from './SelectBase';
export { SelectBig } from './SelectBig';
