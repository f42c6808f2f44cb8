import type { RootState } from '../state/RootState';

interface Endpoint<Argument, Data> {
  select(argument: Argument): (state: RootState) => { data?: Data };
}

type Select<Data> = (state: RootState) => Data | undefined;

/** Nearly every part of a screen selects the answer at each change of the store. Only the first searches the cache. */
const lookingOnce = <Data>(select: Select<Data>): Select<Data> => {
  let last: { state: RootState; data: Data | undefined } | undefined;
  return (state) => {
    if (last?.state !== state) last = { state, data: select(state) };
    return last.data;
  };
};

/** Selects an endpoint's answer by its argument. Selectors are never dropped: only for endpoints with few arguments. */
export const selectAnswers = <Argument, Data>(endpoint: Endpoint<Argument, Data>) => {
  const selectors = new Map<Argument, Select<Data>>();
  return (argument: Argument): Select<Data> => {
    const known = selectors.get(argument);
    if (known) return known;
    const selectEntry = endpoint.select(argument);
    const select = lookingOnce((state) => selectEntry(state).data);
    selectors.set(argument, select);
    return select;
  };
};
