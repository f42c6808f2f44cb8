import type { Page, SDK } from '@/backend_client';

import { fromBackend } from './fromBackend';

/** The pages read so far, as one list. */
export interface PagedList<Row> extends Page<Row> {
  /** How many of the rows page 1, 2, … gave: where a page that is read again has to go. */
  pageLengths: number[];
}

/** The number of the page, alone or among other members; absent, it is the first. */
type PageArgument = number | void | { page?: number };

interface PageRequest {
  page: number;
  perPage: number;
}

const ROWS_PER_PAGE = 10;

const pageOf = (argument: PageArgument): number => (typeof argument === 'object' ? argument.page : argument) ?? 1;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

const merge = <Row>(list: PagedList<Row>, read: PagedList<Row>): PagedList<Row> | void => {
  const index = read.pageLengths.length - 1;
  if (index === 0) return read;
  const { data, pageLengths } = list;
  while (pageLengths.length <= index) pageLengths.push(0);
  const isLast = index + 1 >= read.lastPage;
  data.splice(sum(pageLengths.slice(0, index)), isLast ? Infinity : (pageLengths[index] ?? 0), ...read.data);
  pageLengths.splice(index, isLast ? Infinity : 1, read.data.length);
  list.lastPage = read.lastPage;
};

/**
 * The members of a query endpoint whose answer comes in pages. All pages live in one cache entry: the first starts the
 * list anew, each other goes to its own place, also when it is read again (as after a lost connection).
 * `build.query({ ...pagedList((sdk, page) => sdk.payment().getProfileBalanceHistory(page)), providesTags: […] })`
 */
export const pagedList = <Row, Argument extends PageArgument = number | void>(
  readPage: (sdk: SDK, page: PageRequest, argument: Argument) => Promise<Page<Row>>,
) => ({
  queryFn: fromBackend(async (sdk, argument: Argument): Promise<PagedList<Row>> => {
    const page = pageOf(argument);
    const { data, lastPage } = await readPage(sdk, { page, perPage: ROWS_PER_PAGE }, argument);
    return { data, lastPage, pageLengths: [...Array<number>(page - 1).fill(0), data.length] };
  }),
  serializeQueryArgs: ({ endpointName }: { endpointName: string }) => endpointName,
  merge,
  /** Whoever asks for the first page wants to see what is new. */
  forceRefetch: ({ currentArg, previousArg }: { currentArg?: Argument; previousArg?: Argument }) =>
    pageOf(currentArg) === 1 || pageOf(currentArg) !== pageOf(previousArg),
});
