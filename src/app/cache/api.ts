import { createApi } from '@reduxjs/toolkit/query/react';

import { plainRequest } from './plainRequest';
import { allTags } from './tags';

/** All server data that screens show. It has no endpoints of its own: each feature adds its group. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: plainRequest,
  tagTypes: allTags,
  // An invalidated entry is read again at once, not only when every running request has ended.
  invalidationBehavior: 'immediately',
  endpoints: () => ({}),
});
