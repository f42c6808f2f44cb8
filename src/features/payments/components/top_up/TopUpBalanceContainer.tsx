import { useEffect, useEffectEvent, useState } from 'react';

import { TopUpApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import { type EvseId, type LocationId, type PaymentMethod, TermType, type TopUpPackage } from '@/backend_client';
import { useTheme } from '@/design_system';
import { useGetTermsQuery } from '@/features/auth/data/terms/TermsEndpoints';
import { useInvoiceDetails } from '@/features/profile/data/useInvoiceDetails';
import { errorOfReads } from '@/shared/screen_container/errorOfReads';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { resetPaymentTopUpMethod, selectPaymentTopUpMethodUsed, selectPurchase } from '../../data/paymentSlice';
import { getTopUpDefault, getTopUpPaymentMethod } from '../../data/wallet/getTopUpPaymentMethod';
import { useGetTopUpPackagesQuery, useGetTopUpStatusQuery } from '../../data/wallet/TopUpEndpoints';
import { useReadForPaying } from '../pages/useReadForPaying';
import { TopUpBalanceTestIds } from '../testIds';
import { AddInvoiceDetailsButton } from './AddInvoiceDetailsButton';
import { PackageSelection, PackagesType } from './PackageSelection';
import { TopUpAlerts } from './TopUpAlerts';
import { TopUpModalConfirmation } from './TopUpModalConfirmation';
import { TopUpSCAModal } from './TopUpSCAModal';
import { usePurchaseEnd } from './usePurchaseEnd';
import { useTopUpPurchase } from './useTopUpPurchase';
import { useTopUpScaModalActions } from './useTopUpScaModalActions';
import { useVerifiedChoice } from './useVerifiedChoice';

interface Props {
  /** A saved method to pay with, unless the user chooses another. */
  paymentId?: PaymentMethod['id'];
  /** The package that is chosen when the page opens. */
  packageId?: TopUpPackage['id'];
  /** Where the user wants to charge once a saved method has paid. */
  locationId?: LocationId;
  evseId?: EvseId;
  /** A payment that still waits for the user's bank. */
  scaTransactionId?: number;
}

/** Sells credit for the wallet. */
export const TopUpBalanceContainer = ({ paymentId, packageId, locationId, evseId, scaTransactionId }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const packages = useGetTopUpPackagesQuery();
  const status = useGetTopUpStatusQuery();
  const { hasMissingInvoiceDetails, isInvoiceError, refetchInvoiceDetails } = useInvoiceDetails();
  const { paymentMethods, paymentSettings: { paymentProcessor } = {} } = usePaymentMethods();
  const { currentData: terms = [] } = useGetTermsQuery();
  const sca = useTopUpScaModalActions({ scaTransactionId });
  const [picked, setChosen] = useState<TopUpPackage | null>(null);
  const chosen = packages.data?.find(({ id }) => id === picked?.id) ?? picked;
  useReadForPaying(TopUpApiTag.GetTopUpPackages, TopUpApiTag.GetTopUpStatus);

  const selectedTopUpPaymentMethod = useAppSelector(selectPaymentTopUpMethodUsed);
  const facts = { paymentId, paymentMethods, paymentProcessor, selectedTopUpPaymentMethod, t };
  const payment = getTopUpPaymentMethod(facts);
  const usual = getTopUpDefault(facts);

  const confirm = (next: TopUpPackage | null) => {
    store.dispatch(resetPaymentTopUpMethod());
    setChosen(next);
  };
  const close = () => confirm(null);
  const choose = useVerifiedChoice(confirm);

  const onBought = useLeave(() => {
    // Only a payment that needed no confirmation leads on to charging; else the page goes back.
    const isPaidAtOnce = selectPurchase(store.getState())?.isNews;
    const goesOnToCharge = isPaidAtOnce && locationId !== undefined && evseId !== undefined;
    if (goesOnToCharge && navigation.getState().routeNames.includes('ChargingHistory')) {
      navigation.reset({ routes: [{ name: 'ChargingHistory' }] });
    } else navigation.goBack();
    if (goesOnToCharge) navigateTo('StartChargingSession', { locationId, evseId });
  });
  const purchase = useTopUpPurchase(close);
  usePurchaseEnd(onBought);

  const hasPaymentProcessor = Boolean(paymentProcessor?.type);
  const isOnSale = hasPaymentProcessor && !hasMissingInvoiceDetails;
  const linkedId =
    isOnSale && status.data?.topUpEnabled ? packages.data?.find(({ id }) => id === packageId)?.id : undefined;
  const chooseLinked = useEffectEvent(() => packages.data?.filter(({ id }) => id === linkedId).forEach(choose));
  useEffect(() => chooseLinked(), [linkedId]);

  return (
    <>
      <ScreenContainerScrollView
        showLoading={packages.isLoading}
        skeletonLoaderType="TopUpBalance"
        errorComponent={errorOfReads(packages, status, { isError: isInvoiceError, refetch: refetchInvoiceDetails })}
        onBlur={sca.handleBlur}
        style={{ gap: theme.spacingS }}
        testID={TopUpBalanceTestIds.Container}
      >
        <TopUpAlerts
          hasPaymentProcessor={hasPaymentProcessor}
          isInvoiceDetailsRequired={hasMissingInvoiceDetails}
          testID={TopUpBalanceTestIds.Alert}
        />
        {isOnSale && (
          <PackageSelection
            topUpPackages={packages.data}
            packagesType={PackagesType.TopUp}
            onPackageSelection={choose}
            testID={TopUpBalanceTestIds.TopUpPackages}
          />
        )}
        {hasMissingInvoiceDetails && <AddInvoiceDetailsButton testID={TopUpBalanceTestIds.AddInvoiceDetails} />}
      </ScreenContainerScrollView>
      {chosen && !sca.scaTransaction && (
        <TopUpModalConfirmation
          selectedTopUpPackage={chosen}
          payment={payment.paymentId ? payment : undefined}
          isDefaultPaymentMethod={
            payment.paymentId === usual.paymentId && payment.bankTransferType === usual.bankTransferType
          }
          terms={terms.filter(({ type, consent_required }) => type === TermType.TopUp && consent_required)}
          isLoading={sca.isScaLoading}
          onConfirmPurchase={(answers) => purchase(chosen, payment, answers)}
          onNavigateToPaymentMethods={() => navigation.navigate('SelectTopUpPaymentMethods')}
          onClose={close}
        />
      )}
      <TopUpSCAModal sca={sca} />
    </>
  );
};
