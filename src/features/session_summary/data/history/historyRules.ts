import { PaymentStatusEnum, type SessionHistoryPage } from '@/backend_client';

export type HistoryEntry = SessionHistoryPage['data'][number];

export interface HistoryFilter {
  showHome: boolean;
  showPublic: boolean;
}

export const isSessionPaidOrPartiallyPaid = (status: PaymentStatusEnum | undefined): boolean =>
  status === PaymentStatusEnum.Paid || status === PaymentStatusEnum.PartiallyPaid;

/** A session that ends between two pages pushes one of the first into the second: that one is listed once. */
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
