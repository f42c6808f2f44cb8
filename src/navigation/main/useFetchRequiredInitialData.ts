import { useAppSelector } from '@/app/state/hooks';
import { useTryAgain } from '@/app/state/useTryAgain';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { LocationEndpoints } from '@/features/locations/data/record/LocationEndpoints';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { TopUpEndpoints } from '@/features/payments/data/wallet/TopUpEndpoints';
import { InvoiceEndpoints } from '@/features/profile/data/InvoiceEndpoints';
import { SubscriptionsEndpoints } from '@/features/subscriptions/data/SubscriptionsEndpoints';

const { getBrandSettings, getCurrency, getPriceFieldsFormatter, getAutoChargeSettings } = SettingsEndpoints.endpoints;
const { getTopUpStatus } = TopUpEndpoints.endpoints;
const { getInvoiceDetails } = InvoiceEndpoints.endpoints;
const { getSubscriptionSettings, getSubscriptionPlans } = SubscriptionsEndpoints.endpoints;
const { getLocationRoamingQrPrefixes } = LocationEndpoints.endpoints;
const { getIdleFeeEligibleSession } = SessionEndpoints.endpoints;

/** Without them a charger has no price, and an amount no currency: they are read until they are there. */
const FOR_PRICES = {
  selectFromResult: ({
    isSuccess,
    isError,
    requestId,
  }: {
    isSuccess: boolean;
    isError: boolean;
    requestId?: string;
  }) => ({
    isDone: isSuccess,
    failure: isError && requestId,
  }),
};

/** Reads what many screens need before any of them asks. The answers stay in the cache; here nobody looks at them. */
export const useFetchRequiredInitialData = (): void => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  const { features } = useSettings();
  const hasSubscriptions = isSignedIn && Boolean(features?.subscriptions?.isEnabled);
  const hasAutoCharge = isSignedIn && Boolean(features?.autoCharge?.isEnabled);

  getBrandSettings.useQuerySubscription();
  const currencies = getCurrency.useQuery(undefined, FOR_PRICES);
  useTryAgain(currencies, () => void currencies.refetch());
  const formats = getPriceFieldsFormatter.useQuery(undefined, FOR_PRICES);
  useTryAgain(formats, () => void formats.refetch());
  getTopUpStatus.useQuerySubscription(undefined, { skip: !isSignedIn });
  getInvoiceDetails.useQuerySubscription(undefined, { skip: !isSignedIn });
  getSubscriptionSettings.useQuerySubscription(undefined, { skip: !isSignedIn });
  getSubscriptionPlans.useQuerySubscription(undefined, { skip: !hasSubscriptions });
  getAutoChargeSettings.useQuerySubscription(undefined, { skip: !hasAutoCharge });
  getLocationRoamingQrPrefixes.useQuerySubscription(undefined, {
    skip: !features?.qrScanner?.isRoamingQRCodePrefixesEnabled,
  });
  getIdleFeeEligibleSession.useQuerySubscription(undefined, { skip: !isSignedIn && !isGuest });
};
