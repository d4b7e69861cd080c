import { buildConfig } from '@/platform/build-config';
import type { ETypeformEvent } from './typeform-event';

/**
 * @kept Not used by this app, but by other apps that share this code and have a separate survey for some actions.
 * Contains the ids of these surveys.
 */
export const TypeformId: Partial<Record<ETypeformEvent, string>> = Object.fromEntries(
  new URLSearchParams(buildConfig.TYPEFORM_IDS),
);
