import { number, object } from 'yup';
import type { Page } from '@/backend_client';
import { read } from './read';

const place = object({ page: number().integer().min(1).default(1), perPage: number().integer().min(1).default(10) });

/** The part of a list that the query asks for; pages count from 1. */
export const pageOf = <Entry>(list: Entry[], query: unknown): Page<Entry> => {
  const { page, perPage } = read(place, query);
  return {
    data: list.slice((page - 1) * perPage, page * perPage),
    lastPage: Math.max(1, Math.ceil(list.length / perPage)),
  };
};
