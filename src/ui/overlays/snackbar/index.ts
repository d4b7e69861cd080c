export { registerBetSlipOutcomesCount, SnackbarList } from './SnackbarList';
export { type ISnackbar, ISnackbarStoreTid, SnackbarStore } from './snackbar-store';
