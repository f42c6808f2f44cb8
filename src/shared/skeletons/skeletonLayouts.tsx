import { type SkeletonBlock, SkeletonColumn } from './SkeletonColumn';

const column = (...blocks: SkeletonBlock[]) => {
  const Column = () => <SkeletonColumn blocks={blocks} />;
  return Column;
};

const rows = (count: number, height: number): SkeletonBlock[] =>
  Array.from({ length: count }, () => ({ height, above: 'spacingS' }));

/** Round at its ends, like the button that it stands for. */
const pill: SkeletonBlock = { height: 50, above: 'spacingS', borderRadius: 40 };

export const SessionSummarySkeleton = column(
  { height: 55 },
  { height: 70, above: 'spacingS' },
  { height: 200, above: 'spacingS' },
  { height: 300, above: 'spacingS' },
  { height: 60, above: 'spacingS' },
);

export const ChargingHistorySkeleton = column(
  { height: 40 },
  { height: 120, above: 'spacingS' },
  { height: 50, above: 'spacingL' },
  { height: 50, above: 'spacingS' },
  { height: 150, above: 'spacingS' },
  { height: 150, above: 'spacingL' },
  { height: 150, above: 'spacingL' },
);

export const ActiveSessionSkeleton = column(
  { height: 70 },
  { height: 100, above: 'spacingS' },
  { height: 150, above: 'spacingS' },
  { height: 40, above: 'spacingS' },
  pill,
);

export const StartChargingSessionSkeleton = column(
  { height: 70 },
  { height: 100, above: 'spacingS' },
  { height: 40, above: 'spacingS' },
  { height: 150, above: 'spacingL' },
  { height: 70, above: 'spacingS' },
  pill,
);

export const InfoSkeleton = column(...rows(2, 44), { height: 44, above: 90 }, ...rows(5, 44));

export const FavoritesSkeleton = column(
  { height: 250 },
  { height: 160, above: 'spacingS' },
  { height: 220, above: 'spacingS' },
);

export const PricesPrognosisSkeleton = column(
  { height: 50 },
  { height: 180, above: 'spacingS' },
  { height: 450, above: 'spacingM' },
);

export const PackageSelectionSkeleton = column(
  { height: 15 },
  { height: 60, above: 'spacingXS' },
  { height: 60, above: 'spacingS' },
  { height: 60, above: 'spacingS' },
);

export const AutoTopUpSkeleton = column(...rows(3, 60));

export const ChargingFeesSkeleton = column(
  { height: 80, above: 'spacingS' },
  { height: 100, above: 'spacingL' },
  ...rows(3, 100),
);

export const SubscriptionBillingHistorySkeleton = column(...rows(5, 160));

export const PersonalChargingSharedAccessSkeleton = column(...rows(3, 100));
