import type { Reducer } from '@reduxjs/toolkit';

/** Stands in for a feature's slice until the feature brings its own. */
const placeholder =
  <State extends object>(initialState: State): Reducer<State> =>
  (state = initialState) =>
    state;

export const placeholders = {
  embeddedWebApp: placeholder({}),
};
