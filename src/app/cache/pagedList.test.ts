/*
 * Runs `pagedList` in a real store against rows held in memory, which a test can swap between two
 * reads to play a change on the backend. Each test gets a new store, so no pages are left over
 * from the one before.
 */
import { configureStore } from '@reduxjs/toolkit';

import { api } from './api';
import { pagedList } from './pagedList';

jest.mock('../backend/mobileSdk', () => ({ getMobileSDK: () => ({ until: () => ({}) }) }));

let rows: string[];
/**
 * Pages count from 1: with 25 rows and 10 per page, page 3 holds rows 21 to 25 and is the last.
 */
const pageOf = (all: string[], { page, perPage }: { page: number; perPage: number }) =>
  Promise.resolve({
    data: all.slice((page - 1) * perPage, page * perPage),
    lastPage: Math.ceil(all.length / perPage),
  });

const { getRows, getRowsWith } = api.injectEndpoints({
  endpoints: (build) => ({
    getRows: build.query({ ...pagedList((_, page) => pageOf(rows, page)) }),
    getRowsWith: build.query({
      ...pagedList((_, page, { text }: { text: string; page?: number }) =>
        pageOf(
          rows.filter((row) => row.includes(text)),
          page,
        ),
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
      // One after the other, as each read starts from the last page that the entry holds. Without
      // `forceRefetch`, asking for page 3 twice in a row would send nothing.
      for (const page of pages) await store.dispatch(getRows.initiate(page, { forceRefetch: true }));
      // Finds the list whatever page was read last, since the page number is no part of the
      // entry's key.
      return getRows.select(undefined)(store.getState()).data?.data;
    },
    search: async (...texts: string[]) => {
      const answers = await Promise.all(texts.map((text) => store.dispatch(getRowsWith.initiate({ text }))));
      return answers.map(({ data }) => data?.data.length);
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
  { pages: [1, 3], name: 'with one left out' },
  { pages: [2, 3], name: 'not from the first' },
])('pages $name make one list without gaps or doubles', async ({ pages }) => {
  expect(await list.read(...pages)).toEqual(rows);
});

test('reading one page again brings the changes on all pages', async () => {
  await list.read(1, 2, 3);
  rows = ['row 0', ...rows.map((row) => `${row}, paid`)];
  // Page 2 lies within the three pages read, so all three are read again and give all 26 rows.
  expect(await list.read(2)).toEqual(rows);
  expect(await list.read(1)).toEqual(rows.slice(0, 10));
});

test('a list that became shorter ends at its new last page', async () => {
  await list.read(1, 2, 3);
  rows = rowsUpTo(12);
  // Pages 1 to 3 are read again; the third is now empty and adds nothing to the 12 rows.
  expect(await list.read(2)).toEqual(rows);
});

test('another search doesn’t wait for the answer to the first', async () => {
  // 'row 1' fits 11 rows, cut to a page of 10; 'row 2' fits row 2 and rows 20 to 25.
  expect(await list.search('row 1', 'row 2')).toEqual([10, 7]);
});
