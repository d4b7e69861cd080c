export { outcomesCountPlace } from './outcomes-count-place';
export { SnackbarList } from './SnackbarList';
export { type ISnackbar, ISnackbarStoreTid, SnackbarStore } from './snackbar-store';
