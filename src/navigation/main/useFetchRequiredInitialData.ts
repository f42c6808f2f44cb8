import { useAppSelector } from '@/app/state/hooks';
import {
  useGetAutoChargeSettingsQuery,
  useGetBrandSettingsQuery,
  useGetCurrencyQuery,
  useGetInvoiceDetailsQuery,
  useGetPriceFieldsFormatterQuery,
  useSettings,
} from '@/features/account/data';
import { useGetIdleFeeEligibleSessionQuery } from '@/features/active_session/data';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data';
import { useGetLocationRoamingQrPrefixesQuery } from '@/features/map/data/locations/LocationEndpoints';
import { useGetTopUpStatusQuery } from '@/features/payments/data';
import { useGetSubscriptionPlansQuery, useGetSubscriptionSettingsQuery } from '@/features/subscriptions/data';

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
