import { createAction } from '@reduxjs/toolkit';

/**
 * The user is gone: signed out, deleted or refused by the backend. Every slice goes back to its first state, but for
 * the few that the root reducer names.
 */
export const appStateReset = createAction('appStateReset');

/** Somebody takes a guest's place while the guest's last screens stay open: only the slices of those screens stay. */
export const guestStateReset = createAction('guestStateReset');
