import { buildCreateApi, coreModule, reactHooksModule } from '@reduxjs/toolkit/query/react';

import { lastingEndpoints } from './outlastsUser';
import { plainRequest } from './plainRequest';
import { allTags } from './tags';

const createApi = buildCreateApi(coreModule(), reactHooksModule(), lastingEndpoints);

/** All server data that screens show. It has no endpoints of its own: each feature adds its group. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: plainRequest,
  tagTypes: allTags,
  // An invalidated entry is read again at once, not only when every running request has ended.
  invalidationBehavior: 'immediately',
  endpoints: () => ({}),
});
