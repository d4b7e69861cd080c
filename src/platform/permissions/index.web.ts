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

/** A browser asks by itself, once the facility is used. */
export const requestPermissions = (permissions: DevicePermission[]) =>
  Promise.all(permissions.map(checkPermission));

export const checkNotifications = () => checkPermission('notifications');

/** No browser asks for this one by itself. */
export const requestNotifications = async () => {
  await Notification.requestPermission();
  return checkNotifications();
};

export const openAppSettings = async () => {};
