import { createAction } from '@reduxjs/toolkit';

/**
 * The user is gone: signed out, deleted or refused by the backend. Every slice goes back to its first state, but for
 * the few that the root reducer names.
 */
export const appStateReset = createAction('appStateReset');

/** Someone else follows a guest, on the same screens. The slices that aren't about those screens begin anew. */
export const guestStateReset = createAction('guestStateReset');
