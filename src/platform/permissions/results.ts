export const PERMISSIONS_RESULT = {
  /** The device doesn't support what the app asks permission for, such as notifications. */
  UNAVAILABLE: 'unavailable',
  /** The app doesn't have the permission yet, but may ask the user for it. */
  DENIED: 'denied',
  /** The app can't ask the user again. The permission can only be granted in the system's settings. */
  BLOCKED: 'blocked',
  GRANTED: 'granted',
} as const;
export type PermissionResult = (typeof PERMISSIONS_RESULT)[keyof typeof PERMISSIONS_RESULT];
