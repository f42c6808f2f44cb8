/*
 * Offers the link to a charger as a QR code and through the share sheet. Nothing shows until the
 * link is ready and the first read of the shares has ended. The shares serve only to tell the
 * owner that a request is pending.
 */
import { useLayoutEffect } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { Alert, Button, StorageAlert, Typography, useTheme, useToast } from '@/design_system';
import { shareLink } from '@/platform/share_sheet/shareLink';
import { QrCode } from '@/shared/qr_code/QrCode';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useGetPersonalChargePointByChargePointIdSharesQuery } from '../../data/PersonalChargingEndpoints';
import { AlertIds } from '../../data/sharing/shareRules';
import type { SharedCharger } from './useOpenSharedAccess';
import { useShareLink } from './useShareLink';

export const PersonalChargingShareQrCodeContainer = ({
  chargePointId,
  chargePointName,
  sharingLink,
  ownerCoversChargingCosts,
}: SharedCharger) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const leave = useLeave();
  const { showSuccessToast, showErrorToast } = useToast();
  // The shares are read again at each focus, so a request made in the meantime turns up. In RTK
  // Query isLoading is true for the first read only, so these later reads don't hide the code
  // behind a loading view.
  const {
    currentData: shares,
    isLoading,
    refetch,
  } = useGetPersonalChargePointByChargePointIdSharesQuery(chargePointId);
  const url = useShareLink(sharingLink);
  // A layout effect sets the title before the screen is painted, so the default one doesn't show
  // first. Without a name that default stays.
  useLayoutEffect(() => {
    if (chargePointName) navigation.setOptions({ title: chargePointName });
  }, [navigation, chargePointName]);

  // A share sheet that ends with nothing shared gives a falsy result and no toast. The error
  // handler is the second argument of then, so it answers for a failure of shareLink alone, not
  // for one in the success handler.
  const share = (link: string) =>
    shareLink({ message: `${t('personalAssets:sharing.qr-code.share-link')}\n${link}`, url: link }).then(
      (isShared) => isShared && showSuccessToast(t('personalAssets:sharing.qr-code.share-link-success')),
      () => showErrorToast(t('personalAssets:sharing.qr-code.share-link-error')),
    );

  // If the shares can't be read, the wait still ends: the notice is left out and the link can be
  // shared all the same. The checks of url within are for its type, as the container shows its
  // loading state while url is missing.
  return (
    <ScreenContainerScrollView showLoading={isLoading || !url} onFocus={refetch} style={{ gap: theme.spacingS }}>
      {shares?.some(({ isPending }) => isPending) && (
        <StorageAlert
          dismissable
          storageId={AlertIds.PersonalChargingSharePendingId}
          title={t('personalAssets:sharing.pending-share.title')}
          message={t('personalAssets:sharing.pending-share.description', { chargePointName })}
          onPress={leave}
        />
      )}
      {url ? <QrCode value={url} size={180} label={url} /> : null}
      <Typography textAlign="center" style={{ color: theme.colorTextMuted }}>
        {t('personalAssets:sharing.qr-code.description')}
      </Typography>
      <Button leftIcon="share-network" onPress={() => url && share(url)}>
        {t('personalAssets:sharing.qr-code.share-button')}
      </Button>
      <Alert type="info" title={t('personalAssets:sharing.qr-code.link-info-message')} />
      {ownerCoversChargingCosts && <Alert type="warning" title={t('personalAssets:sharing.alert-charging-fees')} />}
    </ScreenContainerScrollView>
  );
};
