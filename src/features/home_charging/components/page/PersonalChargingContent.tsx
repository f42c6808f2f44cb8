import { useIsFocused } from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert, Button, useTheme } from '@/design_system';
import { useCheckForCompletedSession } from '@/features/active_session/data/freshness/useCheckForCompletedSession';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { locationParameters } from '@/features/charger_configuration/data/settings/locationParameters';
import { useCurrency } from '@/shared/operator_formats/useCurrency';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { getLocalizedNoticeText, type HomeCharger } from '../../data/homeChargerRules';
import { type PageBlock, pageBlocks } from '../../data/page/pageBlocks';
import { useGetPersonalChargePointByChargePointIdSharesQuery } from '../../data/PersonalChargingEndpoints';
import { FirmwareUpdateButton } from '../firmware/FirmwareUpdateButton';
import { useFirmwareCheck } from '../firmware/useFirmwareCheck';
import { ChargerOwnerActionButtons } from '../session/ChargerOwnerActionButtons';
import { SessionView } from '../session/SessionView';
import { useOpenSharedAccess } from '../sharing/useOpenSharedAccess';
import { PersonalCPSubscriptionView } from '../subscription/PersonalCPSubscriptionView';
import { useReboot } from '../useReboot';
import { PersonalChargingSMARTWidget } from '../widgets/PersonalChargingSMARTWidget';
import { PersonalChargingSMARTWidgetOptimisedDynamicTariff } from '../widgets/PersonalChargingSMARTWidgetOptimisedDynamicTariff';
import { PersonalChargingStatsWidget } from '../widgets/PersonalChargingStatsWidget';
import { PersonalCPPricingView } from '../widgets/PersonalCPPricingView';
import { Notices } from './Notices';
import { PersonalAssetImgStatusComponent } from './PersonalAssetImgStatusComponent';
import { PersonalChargingOptionsView } from './PersonalChargingOptionsView';
import { useOpenSummaryAtEnd } from './useOpenSummaryAtEnd';
import { useShouldShowSubscriptionInfo } from './useShouldShowSubscriptionInfo';

export const PersonalChargingContent = ({ personalCharger: charger }: { personalCharger: HomeCharger }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const openSharedAccess = useOpenSharedAccess();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { id, isOwner, name } = charger;
  const [evse] = charger.evses;
  const session = evse?.session ?? undefined;

  const shares = useGetPersonalChargePointByChargePointIdSharesQuery(id, { skip: !isOwner });
  const firmware = useFirmwareCheck(id, charger);
  const { isRebooting } = useReboot(id);
  useFocusCallbacks({
    onFocus: () => {
      firmware.check();
      if (!shares.isUninitialized) void shares.refetch();
    },
  });
  useCheckForCompletedSession(useIsFocused(), session);
  useOpenSummaryAtEnd(charger);

  const shown = pageBlocks({
    charger,
    isRebooting,
    needsSubscription: useShouldShowSubscriptionInfo(charger),
    hasCostCurrency: useCurrency(charger.electricity_cost_currency_id) !== undefined,
    isSharePending: shares.isLoading ? undefined : Boolean(shares.currentData?.some(({ isPending }) => isPending)),
    isFirmwareUpdateAvailable: firmware.isAvailable,
    deviceTimeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  });
  const outsideNotice = getLocalizedNoticeText(charger.noticeText, useAppSelector(selectUserLanguage));

  const blocks: Record<PageBlock, () => ReactNode> = {
    session: () => evse && session && <SessionView key={session.id} charger={charger} evse={evse} session={session} />,
    tile: () => (
      <PersonalAssetImgStatusComponent
        charger={charger}
        isRebooting={isRebooting}
        shouldShowSubscriptionOwnerInfo={shown.includes('subscription')}
      />
    ),
    outsideManagement: () => (outsideNotice ? <Alert type="info" title={outsideNotice} /> : null),
    ownerStop: () => session && <ChargerOwnerActionButtons key={session.id} session={session} />,
    memberFees: () => (
      <Alert
        type="info"
        title={t('personalAssets:sharing.alert-charging-fees-member', { ownerName: charger.ownerName ?? '' })}
      />
    ),
    pendingShare: () => (
      <Alert
        dismissable
        title={t('personalAssets:sharing.pending-share.title')}
        message={t('personalAssets:sharing.pending-share.description', { chargePointName: name })}
        onPress={() => openSharedAccess(charger)}
      />
    ),
    options: () => (
      <PersonalChargingOptionsView chargePointId={id} status={evse?.status} isConnecting={false} isOwner={isOwner} />
    ),
    subscription: () => <PersonalCPSubscriptionView requiredPlanIds={charger.subscription?.subscriptionPlanIds} />,
    optimisedTariff: () =>
      evse?.tariff && <PersonalChargingSMARTWidgetOptimisedDynamicTariff evseId={evse.id} tariff={evse.tariff} />,
    smartCharging: () => <PersonalChargingSMARTWidget personalCharger={charger} />,
    statistics: () => (
      <PersonalChargingStatsWidget
        lastMonthEnergyKwh={charger.last_month_energy_kwh}
        formattedLastMonthElectricityCost={formatDualCurrencyPrice({
          amount: Number(charger.last_month_electricity_cost ?? 0),
          currencyId: charger.electricity_cost_currency_id,
          operatorCountry: charger.operatorCountry,
        })}
      />
    ),
    pricing: () => evse?.tariff && <PersonalCPPricingView personalTariff={evse.tariff} evseId={evse.id} />,
    wifiSetup: () => (
      <Button
        onPress={() =>
          navigation.navigate('PersonalChargingConfigurationsStack', {
            screen: 'PersonalChargingConfigurationWifi',
            params: { personalChargerId: id },
          })
        }
      >
        {t('ble-onboarding:wifi-connection.titles.setup')}
      </Button>
    ),
    otherTimeZone: () => {
      const message = t('personalAssets:configuration.different-timezones-message', {
        tzLabel: charger.timezone ?? '',
      });
      const way = `${t('personalAssets:configuration.title')} > ${t('personalAssets:configuration.input-texts.location')}`;
      return (
        <Alert
          type="info"
          dismissable
          title={`${message} ${way}`}
          onPress={() =>
            navigation.navigate('PersonalChargingConfigurationsStack', {
              screen: 'PersonalChargingConfigurationLocation',
              params: locationParameters(charger),
            })
          }
        />
      );
    },
    firmwareOffer: () => <FirmwareUpdateButton personalChargerId={id} />,
    notices: () => (
      <Notices
        showPaymentMethodNotice={Boolean(evse?.tariff) && !shown.includes('memberFees')}
        hasElectricityTaxReimbursement={isOwner && Boolean(charger.has_electricity_tax_reimbursement)}
      />
    ),
  };

  return (
    <View style={{ gap: theme.spacingXS }}>
      {shown.map((block) => (
        <Fragment key={block}>{blocks[block]()}</Fragment>
      ))}
    </View>
  );
};
