import type { RootState } from '../state/RootState';

interface Endpoint<Argument, Data> {
  select(argument: Argument): (state: RootState) => { data?: Data };
}

type Select<Data> = (state: RootState) => Data | undefined;

/** Nearly every part of a screen looks at each change of the store: the first look is for them all. */
const lookingOnce = <Data>(select: Select<Data>): Select<Data> => {
  let last: { state: RootState; data: Data | undefined } | undefined;
  return (state) => {
    if (last?.state !== state) last = { state, data: select(state) };
    return last.data;
  };
};

/** What an endpoint has answered, by its argument. Each selector is kept: this is for endpoints with few arguments. */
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
