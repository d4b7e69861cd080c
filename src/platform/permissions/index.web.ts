import { PERMISSIONS_RESULT, type PermissionResult } from './results';

export { PERMISSIONS_RESULT, type PermissionResult } from './results';
export type DevicePermission = PermissionName;

const answers = {
  granted: PERMISSIONS_RESULT.GRANTED,
  prompt: PERMISSIONS_RESULT.DENIED,
  denied: PERMISSIONS_RESULT.BLOCKED,
};

export const checkPermission = async (name: DevicePermission): Promise<PermissionResult> =>
  answers[(await navigator.permissions.query({ name })).state];

/**
 * Returns the current permissions without asking the user. Browsers ask by themselves, for example when the app first
 * uses the camera.
 */
export const requestPermissions = (permissions: DevicePermission[]) =>
  Promise.all(permissions.map(checkPermission));

export const checkNotifications = () => checkPermission('notifications');

/**
 * Asks the user for the permission to show notifications. For other permissions, browsers ask automatically when the
 * app uses the feature.
 */
export const requestNotifications = async () => {
  await Notification.requestPermission();
  return checkNotifications();
};

export const openAppSettings = async () => {};
