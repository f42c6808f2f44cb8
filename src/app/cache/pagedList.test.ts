import { configureStore } from '@reduxjs/toolkit';

import { api } from './api';
import { pagedList } from './pagedList';

jest.mock('../backend/mobileSdk', () => ({ getMobileSDK: () => ({}) }));

let rows: string[];
const { getRows } = api.injectEndpoints({
  endpoints: (build) => ({
    getRows: build.query({
      ...pagedList((_, { page, perPage }) =>
        Promise.resolve({
          data: rows.slice((page - 1) * perPage, page * perPage),
          lastPage: Math.ceil(rows.length / perPage),
        }),
      ),
    }),
  }),
}).endpoints;

const rowsUpTo = (count: number) => Array.from({ length: count }, (_, index) => `row ${index + 1}`);

const open = () => {
  const store = configureStore({
    reducer: { api: api.reducer },
    middleware: (defaults) => defaults().concat(api.middleware),
  });
  return {
    read: async (...pages: (number | undefined)[]) => {
      for (const page of pages) await store.dispatch(getRows.initiate(page, { forceRefetch: true }));
      return getRows.select(undefined)(store.getState()).data?.data;
    },
    close: () => store.dispatch(api.util.resetApiState()),
  };
};

let list: ReturnType<typeof open>;
beforeEach(() => {
  rows = rowsUpTo(25);
  list = open();
});
afterEach(() => void list.close());

test.each([
  { pages: [undefined, 2, 3], name: 'one after the other' },
  { pages: [1, 2, 3, 3, 2], name: 'read again' },
  { pages: [1, 3, 2, 3], name: 'in another order' },
  { pages: [2, 1, 2, 3], name: 'not from the first' },
])('pages $name make one list without gaps or doubles', async ({ pages }) => {
  expect(await list.read(...pages)).toEqual(rows);
});

test('a page read again brings what has changed, also on the others', async () => {
  await list.read(1, 2, 3);
  rows = ['row 0', ...rows.map((row) => `${row}, paid`)];
  expect(await list.read(2)).toEqual(rows);
  expect(await list.read(1)).toEqual(rows.slice(0, 10));
});

test('a list that became shorter ends at its new last page', async () => {
  await list.read(1, 2, 3);
  rows = rowsUpTo(12);
  expect(await list.read(2)).toEqual(rows);
});
