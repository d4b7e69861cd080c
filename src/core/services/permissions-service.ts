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

/**
 * @kept Not used by this app. Written for future features that need the user's permission, for example to use the
 * camera. Also add this permission to `app.config.ts`.
 */
export class PermissionsService {
  check = (permission: DevicePermission) => orUnavailable(checkPermission(permission));

  request = (permission: DevicePermission) => this.requestMultiple([permission]);

  /** Returns one result for all permissions: the most restrictive one. */
  requestMultiple = (permissions: DevicePermission[]) =>
    orUnavailable(
      requestPermissions(permissions).then(
        (results) => [BLOCKED, DENIED, UNAVAILABLE].find((result) => results.includes(result)) ?? GRANTED,
      ),
    );

  /** `checkNotifications` and `requestNotifications` can fail. The caller handles the error. */
  checkNotifications = checkNotifications;
  requestNotifications = requestNotifications;

  openSettings = () => openAppSettings().catch(() => {});
}

export const IPermissionsServiceTid = createToken<PermissionsService>('IPermissionsService');
