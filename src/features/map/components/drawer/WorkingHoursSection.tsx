/*
 * Turns a location's working hours into a table with one row per day, and shows nothing if there
 * are no days.
 */
import { textOr } from '@/app/localisation/texts';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { LocationDetails } from '@/backend_client';
import { TableList } from '@/design_system';

export const WorkingHoursSection = ({
  workingHours,
  testID,
}: Pick<LocationDetails, 'workingHours'> & { testID?: string }) => {
  const { t } = useTranslation();
  // Two periods, 8 to 12 and 13 to 18, become two lines; a day without periods gets the closed
  // text.
  const rows = Object.entries(workingHours ?? {}).map(([day, periods]) => ({
    header: textOr(`location:working-hours.${day}`, day, t),
    text:
      periods.map(({ start, end }) => [start, end].filter(Boolean).join(' - ')).join('\n') ||
      t('location:working-hours.closed'),
  }));
  return rows.length > 0 && <TableList rows={rows} testID={testID} />;
};
