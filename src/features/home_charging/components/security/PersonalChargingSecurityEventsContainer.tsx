/*
 * Lists the security events of one home charger, an item for each, with its time formatted for the
 * user. The state of the query drives the screen container, which shows the wait, an error that
 * can be retried, or the list.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { Item, useTheme } from '@/design_system';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useGetSecurityEventsQuery } from '../../data/PersonalChargingEndpoints';

export const PersonalChargingSecurityEventsContainer = ({ personalChargerId }: { personalChargerId: ChargerId }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDateTime } = useDateTimeFormat();
  // In RTK Query, currentData is undefined while the events of a newly given charger load, where
  // data would still hold those of the former one. The list is then empty rather than wrong.
  const { currentData: events, isLoading, isError, refetch } = useGetSecurityEventsQuery(personalChargerId);
  const word = (name: 'time' | 'date' | 'info' | 'description') =>
    t(`personalAssets:configuration.securityEvents.${name}`);
  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      style={{ gap: theme.spacingXS }}
    >
      {events?.map(({ timestamp }, index) => (
        <Item
          key={index}
          reverseTitle
          title={`${word('time')} ${word('date')} / ${word('info')}`}
          description={`${formatDateTime(timestamp ?? '')} / ${word('description')}`}
        />
      ))}
    </ScreenContainerScrollView>
  );
};
