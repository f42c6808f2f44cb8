import { useAppSelector } from '@/app/state/hooks';
import { useGetIdleFeeEligibleSessionQuery } from '@/features/active_session/data/SessionEndpoints';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetLocationRoamingQrPrefixesQuery } from '@/features/locations/data/record/LocationEndpoints';
import {
  useGetAutoChargeSettingsQuery,
  useGetBrandSettingsQuery,
  useGetCurrencyQuery,
  useGetPriceFieldsFormatterQuery,
} from '@/features/operator_settings/data/SettingsEndpoints';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useGetTopUpStatusQuery } from '@/features/payments/data/wallet/TopUpEndpoints';
import { useGetInvoiceDetailsQuery } from '@/features/profile/data/InvoiceEndpoints';
import {
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/features/subscriptions/data/SubscriptionsEndpoints';

/** The answers stay in the cache, for the screens that need them; here nothing draws again. */
const quietly = (isNeeded = true) => ({ skip: !isNeeded, selectFromResult: () => ({}) });

/** Reads what many screens need before any of them asks. */
export const useFetchRequiredInitialData = (): void => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  const { features } = useSettings();
  const hasSubscriptions = isSignedIn && Boolean(features?.subscriptions?.isEnabled);

  useGetBrandSettingsQuery(undefined, quietly());
  useGetCurrencyQuery(undefined, quietly());
  useGetTopUpStatusQuery(undefined, quietly(isSignedIn));
  useGetInvoiceDetailsQuery(undefined, quietly(isSignedIn));
  useGetSubscriptionSettingsQuery(undefined, quietly(hasSubscriptions));
  useGetSubscriptionPlansQuery(undefined, quietly(hasSubscriptions));
  useGetPriceFieldsFormatterQuery(undefined, quietly());
  useGetAutoChargeSettingsQuery(undefined, quietly(isSignedIn && Boolean(features?.autoCharge?.isEnabled)));
  useGetLocationRoamingQrPrefixesQuery(
    undefined,
    quietly(Boolean(features?.qrScanner?.isRoamingQRCodePrefixesEnabled)),
  );
  useGetIdleFeeEligibleSessionQuery(undefined, quietly(isSignedIn || isGuest));
};
