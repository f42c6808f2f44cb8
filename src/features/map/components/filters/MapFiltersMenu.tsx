import { type RefObject, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { LeftDrawer } from '@/app/routes/LeftDrawerContext';
import { useAppSelector } from '@/app/state/hooks';
import type { MapFilterValues } from '@/backend_client';
import { Button, Separator, useTheme, useToast } from '@/design_system';
import { SideDrawer } from '@/shared/side_drawer/SideDrawer';

import { selectMapFilters } from '../../data/publicChargingSlice';
import { type FilterForm, filtersOf, formOf } from './filterForm';
import { MapFilters } from './MapFilters';
import { MapFiltersTestIds } from './testIds';
import { useMapFilters } from './useMapFilters';

/** The drawer with the map's filters. It holds the form, so that changes outlast its closing. */
export const MapFiltersMenu = ({ rightDrawerRef }: { rightDrawerRef: RefObject<LeftDrawer | null> }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const { updateFilters, resetFilters } = useMapFilters();
  const stored = useAppSelector(selectMapFilters);
  const [draft, setDraft] = useState<{ form: FilterForm; sent: MapFilterValues; stored: MapFilterValues }>();
  const { form, sent } = draft?.stored === stored ? draft : { form: formOf(stored), sent: filtersOf(formOf(stored)) };
  const [running, setRunning] = useState<'apply' | 'clear'>();

  const run = async (button: 'apply' | 'clear', change: () => Promise<void>) => {
    setRunning(button);
    await change().catch(() => showErrorToast(t('filters:error')));
    setRunning(undefined);
  };
  const apply = async () => {
    setDraft({ form, sent: filtersOf(form), stored });
    await updateFilters(filtersOf(form));
    rightDrawerRef.current?.closeDrawer();
  };

  return (
    <SideDrawer ref={rightDrawerRef} side="end" label={t('filters:apply')}>
      <SafeAreaView edges={['top', 'bottom']} style={{ flex: 1 }}>
        <MapFilters form={form} onChange={(changed) => setDraft({ form: changed, sent, stored })} />
        <Separator />
        <View style={{ padding: theme.spacingS, gap: theme.spacingXS }}>
          <Button
            leftIcon="check-circle"
            isLoading={running === 'apply'}
            disabled={running ? running !== 'apply' : JSON.stringify(filtersOf(form)) === JSON.stringify(sent)}
            onPress={() => run('apply', apply)}
            testID={MapFiltersTestIds.ApplyButton}
          >
            {t('filters:apply')}
          </Button>
          <Button
            type="secondary"
            leftIcon="funnel-x"
            isLoading={running === 'clear'}
            disabled={running === 'apply'}
            onPress={() => run('clear', resetFilters)}
            testID={MapFiltersTestIds.ClearButton}
          >
            {t('filters:clear')}
          </Button>
        </View>
      </SafeAreaView>
    </SideDrawer>
  );
};
