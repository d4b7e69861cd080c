import { buildConfig } from '@/platform/build-config';
import type { ETypeformEvent } from './typeform-event';

/**
 * @kept Not used by this app, but by other apps that share this code. They invite users to a survey after actions such
 * as a deposit. Contains the id of the survey for each action.
 */
export const TypeformId: Partial<Record<ETypeformEvent, string>> = Object.fromEntries(
  new URLSearchParams(buildConfig.TYPEFORM_IDS),
);
