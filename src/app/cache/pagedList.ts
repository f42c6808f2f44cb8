import type { Page, SDK } from '@/backend_client';

import { fromBackend } from './fromBackend';

/** The pages read so far, as one list. */
export interface PagedList<Row> extends Page<Row> {
  /** The numbers of the first and the last page of the latest answer. */
  from: number;
  to: number;
}

/** After a failed read: whether this page's rows are missing. Else they are only a little old, and stay on screen. */
export const lacksPage = (list: PagedList<unknown> | undefined, page: number): boolean => page > (list?.to ?? 0);

/** The number of the page, alone or among other members; absent, it is the first. */
type PageArgument = number | void | { page?: number };

interface PageRequest {
  page: number;
  perPage: number;
}

const ROWS_PER_PAGE = 10;

const pageOf = (argument: PageArgument): number => (typeof argument === 'object' ? argument.page : argument) ?? 1;

const merge = <Row>(list: PagedList<Row>, read: PagedList<Row>): PagedList<Row> | void => {
  if (read.from === 1) return read;
  list.data.push(...read.data);
  list.lastPage = read.lastPage;
  list.to = read.to;
};

/**
 * The members of a query endpoint whose answer comes in pages. All pages of one question live in one cache entry: the
 * first starts the list anew, each other continues it, without a gap. Where a page is read again, as after a lost
 * connection, so are all: a new row on top has moved them.
 * `build.query({ ...pagedList((sdk, page) => sdk.payment().getProfileBalanceHistory(page)), providesTags: […] })`
 */
export const pagedList = <Row, Argument extends PageArgument = number | void>(
  readPage: (sdk: SDK, page: PageRequest, argument: Argument) => Promise<Page<Row>>,
) => ({
  queryFn: fromBackend(async (sdk, argument: Argument, { getState, queryCacheKey = '' }): Promise<PagedList<Row>> => {
    const page = pageOf(argument);
    const { to: lastRead = 0 } = (getState().api.queries[queryCacheKey]?.data ?? {}) as Partial<PagedList<Row>>;
    const from = page > lastRead ? lastRead + 1 : 1;
    const to = page === 1 ? 1 : Math.max(page, lastRead);
    const pages = await Promise.all(
      Array.from({ length: to - from + 1 }, (_, index) =>
        readPage(sdk, { page: from + index, perPage: ROWS_PER_PAGE }, argument),
      ),
    );
    return { data: pages.flatMap(({ data }) => data), lastPage: pages[0]?.lastPage ?? 1, from, to };
  }),
  /** The pages of a question share one entry. Any other question has its own: a late answer must not show there. */
  serializeQueryArgs: ({ queryArgs }: { queryArgs: Argument }) => ({
    ...(typeof queryArgs === 'object' && queryArgs),
    page: undefined,
  }),
  merge,
  /** Whoever asks for the first page wants to see what is new. */
  forceRefetch: ({ currentArg, previousArg }: { currentArg?: Argument; previousArg?: Argument }) =>
    pageOf(currentArg) === 1 || pageOf(currentArg) !== pageOf(previousArg),
});
