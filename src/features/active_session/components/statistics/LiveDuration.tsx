import type { DateTime } from '@/backend_client';
import { useChargingDuration } from '@/features/locations/components/useChargingDuration';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

/** Bare words, so that a second that passes draws nothing else again. */
export const LiveDuration = ({ startedAt }: { startedAt: DateTime | null | undefined }) =>
  useNumberFormatters().formatSeconds(useChargingDuration(true, startedAt) ?? 0);
