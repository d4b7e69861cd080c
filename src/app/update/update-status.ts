import type { TextKey } from '@/localization/dictionaries';

export const EUpdateStatus = {
  /** The new version of the app hasn't been downloaded yet. */
  Download: 'Download',
  Downloading: 'Downloading',
  /** The new version of the app has been downloaded and can be installed. */
  Update: 'Update',
} as const;
export type EUpdateStatus = (typeof EUpdateStatus)[keyof typeof EUpdateStatus];

export const EUpdateDescription = {
  Download: 'install',
  Downloading: 'downloading',
  Update: 'update',
} as const satisfies Record<EUpdateStatus, TextKey>;
