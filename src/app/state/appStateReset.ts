import { createAction } from '@reduxjs/toolkit';

/**
 * The user is gone: signed out, deleted or refused by the backend. Every slice goes back to its first state, but for
 * the few that the root reducer names.
 */
export const appStateReset = createAction('appStateReset');

/** Someone else takes a guest's place, on the same screens: all slices but those of these screens begin anew. */
export const guestStateReset = createAction('guestStateReset');
