/*
 * Lists the user's plug-and-charge vehicles under a notice, with a button that leads to the form
 * for adding one. Editing and the certificates are reached from the entries themselves.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Alert, Button } from '@/design_system';

import { useGetPcidsQuery } from '../../data/PcidEndpoints';
import { ListPage } from '../lists/ListPage';
import { PcidItem } from './PcidItem';

/** The vehicles that start charging by being plugged in. */
export const PcidContainer = () => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Until the list is read, pcids is undefined and not of length 0, so the notice is the general
  // one and doesn't claim that there are no vehicles.
  const { data: pcids, ...read } = useGetPcidsQuery();
  return (
    <ListPage
      entries={pcids}
      read={read}
      renderEntry={(pcid) => <PcidItem pcid={pcid} />}
      notices={
        pcids?.length === 0 ? (
          <Alert title={t('pcid:empty-title')} message={t('pcid:empty-message')} />
        ) : (
          <Alert title={t('pcid:info-banner.title')} />
        )
      }
    >
      <Button leftIcon="plus" onPress={() => navigation.navigate('AddPcid')}>
        {t('pcid:add-button')}
      </Button>
    </ListPage>
  );
};
