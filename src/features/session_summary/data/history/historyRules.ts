import { PaymentStatusEnum, type SessionHistoryPage } from '@/backend_client';

export type HistoryEntry = SessionHistoryPage['data'][number];

export interface HistoryFilter {
  showHome: boolean;
  showPublic: boolean;
}

export const isSessionPaidOrPartiallyPaid = (status: PaymentStatusEnum | undefined): boolean =>
  status === PaymentStatusEnum.Paid || status === PaymentStatusEnum.PartiallyPaid;

/** Lists each session once: a newly ended one pushes another from the first page to the second. */
export const filterHistory = (
  entries: readonly HistoryEntry[],
  { showHome, showPublic }: HistoryFilter,
): HistoryEntry[] => [
  ...new Map(
    entries
      .filter(({ session }) => (session.isPersonal ? showHome : showPublic))
      .map((entry) => [entry.session.id, entry]),
  ).values(),
];
