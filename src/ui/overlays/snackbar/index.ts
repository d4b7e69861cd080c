export { outcomesCountSlot } from './outcomes-count-slot';
export { SnackbarList } from './SnackbarList';
export { type ISnackbar, ISnackbarStoreTid, SnackbarStore } from './snackbar-store';
