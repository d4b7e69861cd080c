import { createAction } from '@reduxjs/toolkit';

/** Why nobody knows: the answer to a renewal is missing, or says nothing about the token. */
export const renewalFailed = createAction<{ failures: number }>('account/renewalFailed');

/** The server has ended the session, and its user is a guest now. */
export const sessionEnded = createAction('account/sessionEnded');
