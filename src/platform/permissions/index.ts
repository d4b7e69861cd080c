import { Linking, type Permission, PermissionsAndroid, Platform } from 'react-native';
import { PERMISSIONS_RESULT, type PermissionResult } from './results';

export { PERMISSIONS_RESULT, type PermissionResult } from './results';
export type DevicePermission = Permission;

const answers = {
  granted: PERMISSIONS_RESULT.GRANTED,
  denied: PERMISSIONS_RESULT.DENIED,
  never_ask_again: PERMISSIONS_RESULT.BLOCKED,
};

/** Throws an error on iOS, which has no general request for permissions: each feature requests its own. */
const failUnlessAndroid = () => {
  if (Platform.OS !== 'android') throw new Error('No run-time permissions');
};

export const checkPermission = async (permission: DevicePermission): Promise<PermissionResult> => {
  failUnlessAndroid();
  return answers[(await PermissionsAndroid.check(permission)) ? 'granted' : 'denied'];
};

export const requestPermissions = async (permissions: DevicePermission[]): Promise<PermissionResult[]> => {
  failUnlessAndroid();
  return Object.values(await PermissionsAndroid.requestMultiple(permissions)).map(
    (answer) => answers[answer],
  );
};

/** True before Android 13, where notifications need no permission. */
const canAlwaysNotify = () => Platform.OS === 'android' && Platform.Version < 33;

const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';

export const checkNotifications = async () =>
  canAlwaysNotify() ? PERMISSIONS_RESULT.GRANTED : checkPermission(POST_NOTIFICATIONS);

export const requestNotifications = async () =>
  canAlwaysNotify() ? PERMISSIONS_RESULT.GRANTED : (await requestPermissions([POST_NOTIFICATIONS]))[0];

export const openAppSettings = () => Linking.openSettings();
