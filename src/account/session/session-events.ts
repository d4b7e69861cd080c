import { createAction } from '@reduxjs/toolkit';

/** A renewal of the tokens has failed, but the session may still be valid. */
export const renewalFailed = createAction<{ failures: number }>('account/renewalFailed');

/** The server or another tab has ended the session. The user of this tab is a guest now. */
export const sessionEnded = createAction('account/sessionEnded');
