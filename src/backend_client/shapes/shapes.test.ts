import { SDK } from '../SDK';

const answering = (body: unknown) => {
  const sdk = new SDK('https://backend.example', { clientId: 'id', clientSecret: 'secret' });
  for (const verb of ['get', 'post'] as const) jest.spyOn(sdk, verb).mockResolvedValue(body);
  return sdk;
};

type Read = (sdk: SDK) => Promise<unknown>;
const profile: Read = (sdk) => sdk.profile().getProfile({});
const cards: Read = (sdk) => sdk.rfid().getProfileRfids();
const subscription: Read = (sdk) => sdk.subscriptions().getSettingSubscriptions({});
const transaction: Read = (sdk) =>
  sdk.payment().getPaymentTransactionByPaymentTransactionId({ paymentTransactionId: 1 });

const CARD = { paymentMethodId: 4, enableAutoTopUp: false };

test.each<[unknown, Read]>([
  ['<html>', profile],
  [null, profile],
  [[], profile],
  [{}, profile],
  [{}, cards],
  [null, subscription],
  [{ data: {} }, cards],
])('%j is a failed read', async (body, read) => {
  await expect(read(answering(body))).rejects.toMatchObject({ code: 'ERR_BAD_RESPONSE' });
});

test.each<[unknown, unknown, Read]>([
  [{ isEnabled: true }, { isEnabled: true, countries: [] }, (sdk) => sdk.settings().getSettingOperator({})],
  [
    {
      translations: { defaultLanguage: 'en' },
      features: { userSettings: { newsAndPromoTitles: { en: 7, de: null } } },
    },
    {
      translations: { defaultLanguage: 'en', enabledLanguages: [] },
      defaultUnits: 'metric',
      features: { userSettings: { newsAndPromoTitles: { en: '7' } } },
    },
    (sdk) => sdk.settings().getSettingGlobal(),
  ],
  [{ decimals: -5 }, {}, (sdk) => sdk.settings().getSettingLocalization()],
  [
    { loginType: 'login_link', activeLoginLink: { email: null } },
    { loginType: 'login_link' },
    (sdk) => sdk.settings().getSettingLoginAndSignup({}),
  ],
  [{ loginType: 'passkey_and_password' }, { loginType: 'none' }, (sdk) => sdk.settings().getSettingLoginAndSignup({})],
  [{ brandScanQrPrefixes: [null, 'c/'] }, { brandScanQrPrefixes: ['c/'] }, (sdk) => sdk.settings().getSettingBrand({})],
  [[null, { strip_prefix: 49 }], [{ strip_prefix: '49' }], (sdk) => sdk.locations().getLocationRoamingQrPrefixes({})],
  [
    { data: { terms: [null, { version_id: 4, urls: null }] } },
    { data: { terms: [{ version_id: 4, urls: {} }] } },
    (sdk) => sdk.settings().getSettingOperatorByOperatorId({ operatorId: 3 }),
  ],
  [
    { customMenuItems: [{ id: 1, text: { en: 'Shop' }, url: 'https://shop.example' }, null] },
    { customMenuItems: [{ id: 1, url: 'https://shop.example' }] },
    (sdk) => sdk.content().getContent({}),
  ],
  [[{ key: 'DE' }, null], [{ key: 'DE', states: [] }], (sdk) => sdk.countries().getCountries({})],
  [{ data: [{ id: '7', name: null, token: 42, status: 1 }] }, [{ id: 7, name: '', token: '42' }], cards],
  [
    { session: { id: 7, power: 'x', totalIdlePrice: '0.00', isUsingChargingAllowance: 0, lastPeriod: { state: 5 } } },
    { session: { id: '7', totalIdlePrice: 0, isUsingChargingAllowance: false, lastPeriod: { state: '' } } },
    (sdk) => sdk.sessions().getSessionUnpaid({}),
  ],
  [
    { data: [{ session: { id: 7, powerStats: { history: [{ timestamp: 'soon', value: 1 }] } } }] },
    { data: [{ session: { id: '7', energy: 0, powerStats: { history: [] } } }] },
    (sdk) => sdk.sessions().getProfileSessionHistory({ page: 1, perPage: 10 }),
  ],
  [[], [], subscription],
  [{ userSubscription: { status: 'active', plan: null } }, {}, subscription],
  [
    {
      userSubscription: { plan: { id: '1', name: 'Basic', price: '0', allowances: [] }, hasFailedPayment: 0, fees: [] },
    },
    {
      userSubscription: {
        plan: { id: 1, name: 'Basic', price: 0, allowanceType: 'none' },
        hasFailedPayment: false,
        fees: {
          totalAmount: { due: 0 },
          baseFeeAmount: { total: 0 },
          personalChargePointFeeAmount: { total: 0 },
          chargingFeeAmount: { total: 0, paid: 0, due: 0 },
        },
      },
    },
    subscription,
  ],

  [
    {
      data: [
        {
          id: 1,
          isOwner: 0,
          noticeText: 'Hello',
          subscription: { subscriptionPlanIds: ['13'] },
          evses: [{ id: 2, tariff: { pricing: { peakPowerLevels: {} } } }],
        },
      ],
    },
    [
      {
        id: 1,
        isOwner: false,
        subscription: { subscriptionPlanIds: [13] },
        evses: [{ id: 2, tariff: { pricing: {} } }],
      },
    ],
    (sdk) => sdk.personal().getPersonalChargePoints({}),
  ],
  [
    { session: { id: 7, evseId: 400101, currencyId: '1' } },
    { session: { id: '7', evseId: '400101', currencyId: 1 } },
    (sdk) => sdk.sessions().getSessionActive({}),
  ],
  [
    {
      locations: [
        { id: '1', zones: null },
        { id: 2, zones: [null, { evses: null }] },
      ],
    },
    {
      locations: [
        { id: 1, name: '', zones: [] },
        { id: 2, name: '', zones: [{ evses: [] }] },
      ],
      tariffs: [],
    },
    (sdk) => sdk.locations().getLocationById({ id: 1 }),
  ],
  [
    {
      locations: [
        {
          id: 1,
          name: 5,
          zones: [{ evses: [{ id: 2, identifier: 400101, label: 1, operatorId: '3' }] }],
          workingHours: { monday: 'closed', friday: [null] },
          images: 'a.jpg',
          description: {},
        },
      ],
    },
    {
      locations: [
        {
          id: 1,
          name: '5',
          zones: [{ evses: [{ id: 2, identifier: '400101', label: '1', operatorId: 3, connectors: [] }] }],
          workingHours: { monday: [], friday: [] },
        },
      ],
      tariffs: [],
    },
    (sdk) => sdk.locations().getLocationById({ id: 1 }),
  ],
  [
    {
      tariffs: [
        {
          id: 1,
          description: 5,
          arePricesTaxInclusive: 0,
          pricingPeriodInMinutes: '15.00',
          powerLevels: 'none',
          pricingBasedTouPeriods: [null, { dayOfWeek: 'MONDAY', periods: [{ priceComponents: [null] }] }],
          pricingElements: { ENERGY: [null, { restrictions: { day_of_week: 1, maxDuration: '1800.0' } }] },
        },
      ],
    },
    {
      locations: [],
      tariffs: [
        {
          id: 1,
          arePricesTaxInclusive: false,
          pricingPeriodInMinutes: 15,
          pricingBasedTouPeriods: [{ periods: [{ priceComponents: [] }] }],
          pricingElements: { ENERGY: [{ priceComponents: [], restrictions: { maxDuration: 1800 } }] },
        },
      ],
    },
    (sdk) => sdk.locations().getLocationById({ id: 1 }),
  ],
  [
    { periods: [null, { atDay: '2026-03-04', atTime: 7 }] },
    { periods: [] },
    (sdk) => sdk.tariffs().getTariffTouByEvseIdPricePeriods({ evseId: 1 }),
  ],
])('%j is read as %j', async (body, sound, read) => {
  expect(await read(answering(body))).toEqual(sound);
});

test.each<[unknown, unknown, Read]>([
  [{ id: 1, balances: [{ amount: '12.50' }] }, { id: 1, balances: [{ amount: 12.5 }] }, profile],
  [{ totalAmount: '10.00' }, { totalAmount: 10 }, transaction],
  [[], {}, (sdk) => sdk.topUps().createTopUpPurchase({ top_up_id: 1, payload: CARD })],
  [[{ id: 1, price: '7', bonus: '2' }, { id: 2 }], [{ id: 1, price: 7, bonus: 2 }], (sdk) => sdk.topUps().getTopUp({})],
  [
    { data: [{ id: 1, name: null, eligibleAssets: { 2: 20_001 } }] },
    [{ id: 1, name: '', eligibleAssets: [20_001] }],
    (sdk) => sdk.payment().getProfilePaymentMethods({}),
  ],
  [{ timeLimited: [null] }, { timeLimited: [] }, (sdk) => sdk.vouchers().getProfileVouchers({})],
  [{ fields: [], details: [] }, { fields: {} }, (sdk) => sdk.invoices().getInvoiceDetails({})],
  [
    { fields: { name: null, vat: { label: 7, show: [null], options: { a: 1, b: null } }, state: { options: [null] } } },
    { fields: { vat: { label: '7', show: [], options: { a: '1' } }, state: { options: [] } } },
    (sdk) => sdk.invoices().getInvoiceDetails({}),
  ],
  [
    { 1: { code: 'EUR', minorUnitDecimal: '2', minorUnitPrecision: 1000 }, 2: null },
    { 1: { code: 'EUR', minorUnitDecimal: 2 } },
    (sdk) => sdk.cache().getCurrencies(),
  ],
  [
    { session: { id: 7, totalAmount: '4.20', chargingPeriods: [null], scaPendingTransaction: [] } },
    { session: { id: '7', totalAmount: 4.2, chargingPeriods: [] } },
    (sdk) => sdk.sessions().getSessionBySessionId({ session_id: '7' }),
  ],
  [
    { session: { id: 7, paymentDetails: { methodId: '4' }, scaPendingTransaction: { paymentMethod: { id: '5' } } } },
    { session: { id: '7', paymentDetails: { methodId: 4 }, scaPendingTransaction: { paymentMethod: { id: 5 } } } },
    (sdk) => sdk.sessions().getSessionBySessionId({ session_id: '7' }),
  ],
])('of money, %j is read as %j', async (body, sound, read) => {
  expect(await read(answering(body))).toEqual(sound);
});
