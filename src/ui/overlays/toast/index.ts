export { ToastNotification } from './ToastNotification';
export { ToastNotificationsList } from './ToastNotificationsList';
export {
  EToastNotificationType,
  type IToastNotificationConfig,
  IToastNotificationStoreTid,
  ToastNotificationStore,
} from './toast-notification-store';
