import { createToken } from '@/core/ioc';
import {
  checkNotifications,
  checkPermission,
  type DevicePermission,
  openAppSettings,
  PERMISSIONS_RESULT,
  type PermissionResult,
  requestNotifications,
  requestPermissions,
} from '@/platform/permissions';

const { BLOCKED, DENIED, UNAVAILABLE, GRANTED } = PERMISSIONS_RESULT;

const orUnavailable = (result: Promise<PermissionResult>) => result.catch(() => UNAVAILABLE);

/** @kept For a feature that needs a permission, which `app.config.ts` then declares. */
export class PermissionsService {
  check = (permission: DevicePermission) => orUnavailable(checkPermission(permission));

  request = (permission: DevicePermission) => this.requestMultiple([permission]);

  /** One answer for all: that which stands most in the way. */
  requestMultiple = (permissions: DevicePermission[]) =>
    orUnavailable(
      requestPermissions(permissions).then(
        (results) => [BLOCKED, DENIED, UNAVAILABLE].find((result) => results.includes(result)) ?? GRANTED,
      ),
    );

  /** A failure of these two is the caller's. */
  checkNotifications = checkNotifications;
  requestNotifications = requestNotifications;

  openSettings = () => openAppSettings().catch(() => {});
}

export const IPermissionsServiceTid = createToken<PermissionsService>('IPermissionsService');
