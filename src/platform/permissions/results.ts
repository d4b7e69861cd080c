export const PERMISSIONS_RESULT = {
  /** The device has no such facility. */
  UNAVAILABLE: 'unavailable',
  /** Not granted, but may be asked for. */
  DENIED: 'denied',
  /** Only the system's settings can change it. */
  BLOCKED: 'blocked',
  GRANTED: 'granted',
} as const;
export type PermissionResult = (typeof PERMISSIONS_RESULT)[keyof typeof PERMISSIONS_RESULT];
