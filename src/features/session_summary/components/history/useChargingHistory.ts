import { useEffect, useMemo, useState } from 'react';

import { lacksPage } from '@/app/cache/pagedList';
import { useAppSelector } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import { useGetProfileSessionHistoryQuery } from '@/features/active_session/data/SessionEndpoints';
import type { HistoryRange } from '@/features/active_session/data/SessionReads';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { type PeriodValues, predefinedHistoryRanges } from '../../data/history/historyRanges';
import { filterHistory, type HistoryFilter } from '../../data/history/historyRules';

/** The sessions of a period, page by page. */
export const useChargingHistory = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const [period, setPeriod] = useState<PeriodValues>('last30s');
  const [range, setRange] = useState(() => predefinedHistoryRanges(new Date()).last30s);
  const [page, setPage] = useState(1);
  const [filter, setFilter] = useState<HistoryFilter>({ showHome: true, showPublic: true });
  const [countAtEnd, setCountAtEnd] = useState(0);
  const { data, currentData, isLoading, isFetching, isError, refetch } = useGetProfileSessionHistoryQuery(
    { ...range, page },
    { skip: !isSignedIn },
  );
  const entries = useMemo(() => filterHistory(data?.data ?? [], filter), [data, filter]);

  // If the filter leaves nothing of a page, the list can't reach its end again, so the next page follows.
  const wantsMore = (filter.showHome || filter.showPublic) && (entries.length === 0 || entries.length === countAtEnd);
  if (wantsMore && !isFetching && !isError && currentData?.to === page && page < currentData.lastPage)
    setPage(page + 1);

  // The cache ignores a request for the first page while a later one is being read, so it is made again.
  const isBehind = page === 1 && !isFetching && !isError && (currentData?.to ?? 1) > 1;
  useEffect(() => {
    if (isBehind) void refetch();
  }, [isBehind, refetch]);

  const applyRange = (days: HistoryRange) => {
    setRange(days);
    setPage(1);
    setCountAtEnd(0);
  };
  const rangeOf = (value: PeriodValues) => value !== 'custom' && predefinedHistoryRanges(new Date())[value];

  // After midnight the period ends on another day.
  useOnForeground(() => {
    const days = rangeOf(period);
    if (days && days.endDate !== range.endDate) applyRange(days);
  });

  return {
    entries,
    isLoading,
    isFetching,
    isError: isError && lacksPage(currentData, page),
    isEmpty: isSignedIn && !isFetching && entries.length === 0,
    period,
    range,
    filter,
    setFilter,
    applyRange,
    choosePeriod: (value: PeriodValues) => {
      setPeriod(value);
      const days = rangeOf(value);
      if (days) applyRange(days);
    },
    reachEnd: () => setCountAtEnd(entries.length),
    startOver: () => {
      applyRange(rangeOf(period) || range);
      if (isSignedIn && page === 1) void refetch();
    },
    retry: () => void refetch(),
  };
};

export type ChargingHistory = ReturnType<typeof useChargingHistory>;
