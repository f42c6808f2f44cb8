import { createAction } from '@reduxjs/toolkit';

/**
 * The user is gone: signed out, deleted or refused by the backend. Every slice that holds something of theirs answers
 * it with its own first state, so that no room has to know them all and screens draw once.
 */
export const appStateReset = createAction('appStateReset');
