import type { TextKey } from '@/localization/dictionaries';

export const EUpdateStatus = {
  /** Nothing downloaded yet. */
  Download: 'Download',
  Downloading: 'Downloading',
  /** The package is on the device. */
  Update: 'Update',
} as const;
export type EUpdateStatus = (typeof EUpdateStatus)[keyof typeof EUpdateStatus];

export const EUpdateDescription = {
  Download: 'install',
  Downloading: 'downloading',
  Update: 'update',
} as const satisfies Record<EUpdateStatus, TextKey>;
