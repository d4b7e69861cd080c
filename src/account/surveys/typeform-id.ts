import { buildConfig } from '@/platform/build-config';
import type { ETypeformEvent } from './typeform-event';

/** @kept The survey forms that single actions have of their own, beside the common one. */
export const TypeformId: Partial<Record<ETypeformEvent, string>> = Object.fromEntries(
  new URLSearchParams(buildConfig.TYPEFORM_IDS),
);
