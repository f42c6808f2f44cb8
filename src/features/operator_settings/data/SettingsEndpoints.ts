import { DevEndpointsService } from '@/app/backend/DevEndpointsService';
import { isQAEnvironment } from '@/app/backend/isQAEnvironment';
import { api } from '@/app/cache/api';
import { fromBackend, type RequestContext, withRetries } from '@/app/cache/fromBackend';
import { CHANGES_UNHEARD, SettingsApiTag } from '@/app/cache/tags';
import type {
  AutoChargeSettings,
  BrandSettings,
  CountryCode,
  CrossOperatorSettings,
  Currencies,
  GlobalSettings,
  LocalizationSettings,
  LoginAndSignupSettings,
  MapSearchSettings,
  PaymentSettings,
  PriceFieldsFormatter,
} from '@/backend_client';
import { AppSettingsService } from '@/features/app_settings/data/language/AppSettingsService';
import { setDefaultLanguage } from '@/features/app_settings/data/settingsSlice';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';

/**
 * Call this before a request: the function that it returns tells whether the answer still counts. Settings of a country
 * that is no longer chosen must not change the app's language or payment processor.
 */
const whileCountryIsChosen = (asked: CountryCode | undefined, getState: RequestContext['getState']) => {
  const before = selectOperatorCountry(getState());
  return () => [before, asked].includes(selectOperatorCountry(getState()));
};

export const SettingsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** The settings of a country. Every read also applies the operator's language, before anyone gets the settings. */
    getSettings: build.query<GlobalSettings, CountryCode | undefined>({
      queryFn: fromBackend(async (sdk, operatorCountry, { dispatch, getState }) => {
        const counts = whileCountryIsChosen(operatorCountry, getState);
        const received = await sdk.settings().getSettingGlobal({ operatorCountry });
        const settings = AppSettingsService.toEnabledLanguageOptions(received);
        if (!counts()) return settings;
        dispatch(setDefaultLanguage(settings.translations.defaultLanguage));
        await AppSettingsService.changeSystemDefaultLanguage({ ...settings.translations, dispatch });
        if (isQAEnvironment) DevEndpointsService.setBroadcastSettings(settings.broadcast);
        return settings;
      }),
      providesTags: (_, __, id) => [{ type: SettingsApiTag.Global, id }, CHANGES_UNHEARD],
      extraOptions: { outlastsUser: true },
    }),

    getLoginAndSignupSettings: build.query<LoginAndSignupSettings, void>({
      queryFn: fromBackend((sdk) => sdk.settings().getSettingLoginAndSignup({})),
      providesTags: [SettingsApiTag.LoginAndSignup],
      extraOptions: { outlastsUser: true },
    }),

    /** The settings of another operator, whose charger the user wants to use. */
    getSettingsByOperatorId: build.query<CrossOperatorSettings, number>({
      queryFn: fromBackend(async (sdk, operatorId) => {
        const { data } = await sdk.settings().getSettingOperatorByOperatorId({ operatorId });
        return data;
      }),
      extraOptions: { outlastsUser: true },
    }),

    getPaymentSettings: build.query<PaymentSettings, CountryCode | undefined>({
      queryFn: fromBackend(async (sdk, operatorCountry, { getState }) => {
        const counts = whileCountryIsChosen(operatorCountry, getState);
        const settings = await sdk.settings().getSettingPayments({ operatorCountry });
        // Without a working processor nobody could pay, so if its setup fails, the read fails too.
        if (settings.paymentProcessor && counts())
          await PaymentProcessorService.initPaymentProcessor(settings.paymentProcessor);
        return settings;
      }),
      providesTags: (_, __, id) => [{ type: SettingsApiTag.Billing, id }, CHANGES_UNHEARD],
      extraOptions: { outlastsUser: true },
    }),

    getCurrency: build.query<Currencies, void>({
      queryFn: fromBackend((sdk) => sdk.cache().getCurrencies()),
      providesTags: [SettingsApiTag.Currency],
      extraOptions: { outlastsUser: true },
    }),

    getLocalization: build.query<LocalizationSettings, void>({
      queryFn: fromBackend((sdk) => sdk.settings().getSettingLocalization()),
      providesTags: [SettingsApiTag.Localization],
      extraOptions: { outlastsUser: true },
    }),

    getPriceFieldsFormatter: build.query<PriceFieldsFormatter, void>({
      queryFn: fromBackend(async (sdk) => {
        const { data } = await sdk.bootstrap().getPriceFieldsFormatter({});
        return data;
      }),
      providesTags: [SettingsApiTag.PriceFieldsFormatter],
      extraOptions: { outlastsUser: true },
    }),

    getAutoChargeSettings: build.query<AutoChargeSettings, void>({
      queryFn: fromBackend((sdk) => sdk.settings().getSettingAutoCharge({})),
      providesTags: [SettingsApiTag.AutoCharge],
      extraOptions: { outlastsUser: true },
    }),

    getBrandSettings: build.query<BrandSettings, void>({
      queryFn: fromBackend((sdk) => sdk.settings().getSettingBrand({})),
      providesTags: [SettingsApiTag.Brand, CHANGES_UNHEARD],
      extraOptions: { outlastsUser: true },
    }),

    getMapSearchSettings: build.query<MapSearchSettings, void>({
      queryFn: withRetries(
        fromBackend((sdk) => sdk.settings().getSettingMapSearch({})),
        { maxRetries: 3 },
      ),
      providesTags: [SettingsApiTag.MapSearch],
      extraOptions: { outlastsUser: true },
    }),
  }),
});

export const {
  useGetLoginAndSignupSettingsQuery,
  useGetSettingsByOperatorIdQuery,
  useLazyGetSettingsByOperatorIdQuery,
  useGetPaymentSettingsQuery,
  useGetCurrencyQuery,
  useGetLocalizationQuery,
  useGetAutoChargeSettingsQuery,
  useGetBrandSettingsQuery,
  useGetMapSearchSettingsQuery,
} = SettingsEndpoints;
/** @public */
export const { useGetSettingsQuery, useLazyGetSettingsQuery, useGetPriceFieldsFormatterQuery } = SettingsEndpoints;
