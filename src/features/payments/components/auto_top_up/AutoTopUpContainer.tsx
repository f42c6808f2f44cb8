/*
 * Joins the reads of the top-up status, packages, payment methods and invoice details into one
 * page, and leaves the behaviour of the switch to `useAutoTopUp`. Choosing a package opens the
 * confirmation, whose answer goes back to that hook. One `sca` object serves the hook, the blur
 * handler and the bank's modal, so all three see the same transaction.
 */
import { TopUpApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useTheme } from '@/design_system';
import { useInvoiceDetails } from '@/features/profile/data/useInvoiceDetails';
import { errorOfReads } from '@/shared/screen_container/errorOfReads';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import { usePaymentMethodsWithDefault } from '../../data/methods/usePaymentMethodsWithDefault';
import { useGetTopUpPackagesQuery, useGetTopUpStatusQuery } from '../../data/wallet/TopUpEndpoints';
import { AddMethodButton } from '../adding/AddMethodButton';
import { useReadForPaying } from '../pages/useReadForPaying';
import { AutoTopUpBalanceTestIds } from '../testIds';
import { AddInvoiceDetailsButton } from '../top_up/AddInvoiceDetailsButton';
import { PackageSelection, PackagesType } from '../top_up/PackageSelection';
import { TopUpAlerts } from '../top_up/TopUpAlerts';
import { TopUpSCAModal } from '../top_up/TopUpSCAModal';
import { useTopUpScaModalActions } from '../top_up/useTopUpScaModalActions';
import { AutoTopUpModalConfirmation } from './AutoTopUpModalConfirmation';
import { useAutoTopUp } from './useAutoTopUp';

const TestIds = AutoTopUpBalanceTestIds;

/** The choice of a package that the backend buys by itself when the balance runs low. */
export const AutoTopUpContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const status = useGetTopUpStatusQuery();
  const packages = useGetTopUpPackagesQuery();
  const methods = usePaymentMethodsWithDefault();
  const { hasMissingInvoiceDetails, isInvoiceError, refetchInvoiceDetails } = useInvoiceDetails();
  const sca = useTopUpScaModalActions();
  // `status.data` is undefined until the read arrives, so the switch starts as off behind the
  // loader.
  const auto = useAutoTopUp(status.data, sca);
  // Decides, together with the missing method, whether adding one can be offered: without a
  // processor type there is no button for it.
  const hasProcessor = Boolean(methods.paymentSettings?.paymentProcessor?.type);
  // Only the default method can pay without the user.
  const hasMethod = methods.defaultPaymentMethod !== undefined;
  useReadForPaying(TopUpApiTag.GetTopUpPackages, TopUpApiTag.GetTopUpStatus);
  // The invoice hook names its fields differently, so they are put into the `isError` and
  // `refetch` form before `errorOfReads` gets them beside the queries.
  const invoice = { isError: isInvoiceError, refetch: refetchInvoiceDetails };

  // Missing invoice details hide the switch and bring up the button to add them. Without a default
  // method, the switch stays for a top-up that is already on, so that it can still be switched
  // off, but the packages are hidden. The confirmation needs a selected package besides
  // `isConfirming`, since it has nothing to describe without one. Its loader covers both the
  // request and the bank's step.
  return (
    <>
      <ScreenContainerScrollView
        showLoading={packages.isLoading || status.isLoading}
        skeletonLoaderType="AutoTopUp"
        errorComponent={errorOfReads(invoice, methods, status, packages)}
        onBlur={sca.handleBlur}
        style={{ gap: theme.spacingS }}
        testID={TestIds.Container}
      >
        <TopUpAlerts
          hasPaymentProcessor={hasProcessor}
          isInvoiceDetailsRequired={hasMissingInvoiceDetails}
          hasPaymentMethodMissing={!hasMethod}
          testID={TestIds.Alert}
        />
        {(hasMethod || auto.isOn) && !hasMissingInvoiceDetails && (
          <>
            <SwitchRow
              size="L"
              title={t('top-up-package:enable_auto_top_up_toggle_title')}
              isOn={auto.isOn}
              onToggle={auto.toggle}
              switchTestID={TestIds.Toggle}
            />
            {auto.isOn && hasMethod && (
              <PackageSelection
                topUpPackages={packages.data}
                packagesType={PackagesType.AutoTopUp}
                selectedAutoTopUpId={auto.selected?.id}
                onPackageSelection={auto.choose}
                testID={TestIds.Packages}
              />
            )}
          </>
        )}
        {hasProcessor && !hasMethod && (
          <AddMethodButton label={t('wallet:add-payment-method-button')} testID={TestIds.AddCardButton} />
        )}
        {hasMissingInvoiceDetails && <AddInvoiceDetailsButton testID={TestIds.AddInvoiceDetails} />}
      </ScreenContainerScrollView>
      {auto.isConfirming && auto.selected && (
        <AutoTopUpModalConfirmation
          selectedAutoTopUpPackage={auto.selected}
          autoTopUpTriggerAmount={status.data?.autoTopUpThreshHold}
          hasInsufficientBalance={auto.buysAtOnce}
          paymentMethodName={methods.defaultPaymentMethod?.name}
          isLoading={auto.isSending || sca.isScaLoading}
          onConfirmPurchase={() => void auto.confirm()}
          onClose={auto.close}
        />
      )}
      <TopUpSCAModal sca={sca} />
    </>
  );
};
