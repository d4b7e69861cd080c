import { createAction } from '@reduxjs/toolkit';

/** Nobody knows whether the session goes on: the answer to a renewal is missing, or says nothing about the token. */
export const renewalFailed = createAction<{ failures: number }>('account/renewalFailed');

/** The server or another tab has ended the session, and who looks at this page is a guest now. */
export const sessionEnded = createAction('account/sessionEnded');
