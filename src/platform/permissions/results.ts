export const PERMISSIONS_RESULT = {
  /** The device doesn't support what the app asks permission for, such as notifications. */
  UNAVAILABLE: 'unavailable',
  /** Not granted yet, but the app may ask the user. */
  DENIED: 'denied',
  /** Denied, and only the system's settings can change that. */
  BLOCKED: 'blocked',
  GRANTED: 'granted',
} as const;
export type PermissionResult = (typeof PERMISSIONS_RESULT)[keyof typeof PERMISSIONS_RESULT];
