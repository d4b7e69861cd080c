export { Filter } from './Filter';
export { FilterSelect } from './FilterSelect';
export { TagEditable } from './TagEditable';
