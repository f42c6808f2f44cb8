import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Alert, Button, StorageAlert, useTheme } from '@/design_system';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useGetPersonalChargePointByChargePointIdSharesQuery } from '../../data/PersonalChargingEndpoints';
import { AlertIds } from '../../data/sharing/shareRules';
import { PersonalChargingAcceptRequestModal } from './PersonalChargingAcceptRequestModal';
import { PersonalChargingRemoveAccessModal } from './PersonalChargingRemoveAccessModal';
import { PersonalChargingSharedAccessItem } from './PersonalChargingSharedAccessItem';
import type { SharedCharger } from './useOpenSharedAccess';
import { useShareDecision } from './useShareDecision';

export const PersonalChargingSharedAccessContainer = (charger: SharedCharger) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { chargePointId, sharingLink, ownerCoversChargingCosts } = charger;
  const {
    currentData: shares,
    isLoading,
    isError,
    refetch,
  } = useGetPersonalChargePointByChargePointIdSharesQuery(chargePointId);
  const { select, question } = useShareDecision(chargePointId, shares);
  const close = () => select(undefined);

  return (
    <>
      <ScreenContainerScrollView
        skeletonLoaderType="PersonalChargingSharedAccess"
        showLoading={isLoading}
        errorComponent={{ show: isError && !shares, onErrorRetry: () => void refetch() }}
        onFocus={refetch}
        style={{ gap: theme.spacingS }}
      >
        {shares?.length === 0 && <Alert type="info" title={t('personalAssets:sharing.share-empty-message')} />}
        {shares?.map((share) => (
          <PersonalChargingSharedAccessItem
            key={share.id}
            share={share}
            onAccept={() => select({ shareId: share.id, action: 'accept' })}
            onRemove={() => select({ shareId: share.id, action: 'remove' })}
          />
        ))}
        <StorageAlert
          dismissable
          storageId={AlertIds.PersonalChargingSharedAccessId}
          title={t('personalAssets:sharing.alert-authentication-title')}
          message={t('personalAssets:sharing.alert-authentication-description')}
          onPress={() =>
            navigation.navigate('PersonalChargingConfigurationsStack', {
              screen: 'PersonalChargingConfigurations',
              params: { personalChargerId: chargePointId },
            })
          }
        />
        {ownerCoversChargingCosts && <Alert type="warning" title={t('personalAssets:sharing.alert-charging-fees')} />}
        <View style={{ flexGrow: 1 }} />
        <Button
          leftIcon="plus"
          disabled={!sharingLink}
          onPress={() => navigation.navigate('PersonalChargingShareQrCode', charger)}
        >
          {t('personalAssets:sharing.add-member-button')}
        </Button>
      </ScreenContainerScrollView>
      {question?.action === 'accept' && (
        <PersonalChargingAcceptRequestModal
          isVisible
          isLoading={question.isLoading}
          memberName={question.share.userName}
          onClose={close}
          onAcceptConfirm={question.confirm}
        />
      )}
      {question?.action === 'remove' && (
        <PersonalChargingRemoveAccessModal
          isVisible
          isLoading={question.isLoading}
          memberName={question.share.userName}
          isPending={question.share.isPending}
          onClose={close}
          onDeleteConfirm={question.confirm}
        />
      )}
    </>
  );
};
