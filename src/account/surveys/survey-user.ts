import type { RootState } from '@/core/store';

/** `app` fills in who is signed in. */
export const surveyUser = { selectId: (_state: RootState): string | undefined => undefined };
