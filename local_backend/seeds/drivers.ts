import type { BalanceHistoryEntry, PaymentMethod, SubscriptionBillingHistoryEntry } from '@/backend_client';
import { HERE } from '../http/HERE';
import { writtenDate } from '../rules/writtenDate';
import { newUser, type User } from '../world/User';
import { OWN_OPERATOR } from './locations';
import { plans } from './plans';
import { ANSWERED_TERMS } from './terms';

/** Demo sign-ins: printed at every start. */
export const DEMO_PASSWORD = 'Charge-2026';
export const DEMO_EMAILS = ['anna@charge.demo', 'ben@charge.demo'] as const;

export const ANNA = 101;
export const BEN = 102;
export const CARLA = 103;
export const DORA = 104;
export const PAULA = 110;
const GWEN = 107;
const OTTO = 111;
export const RITA = 112;

const DAY = 86_400_000;
const ago = (now: number, days: number): string => new Date(now - days * DAY).toISOString();

export const card = (id: number, name: string, cardNetwork: PaymentMethod['cardNetwork']): PaymentMethod => ({
  id,
  name,
  methodType: 'card',
  cardNetwork,
  default: false,
  hasExpired: false,
  expirationMonth: 8,
  expirationYear: 2030,
});

const balanceHistory = (now: number): BalanceHistoryEntry[] =>
  Array.from({ length: 24 }, (_, index) => {
    const common = { timestamp: ago(now, 3 + index * 6), currencyId: 1 };
    return index % 4 === 0
      ? {
          ...common,
          amount: 25,
          operationType: 'credit',
          note: 'Top-up',
          receiptUrl: `${HERE}/documents/receipts/top-up-${index}.pdf`,
        }
      : { ...common, amount: 4.35 + (index % 5) * 1.7, operationType: 'debit', note: 'Charging session' };
  });

const subscriptionBills = (now: number): SubscriptionBillingHistoryEntry[] =>
  Array.from({ length: 12 }, (_, index) => ({
    id: 801 + index,
    creationDate: writtenDate(now - (12 + index * 30.4) * DAY),
    subscriptionPlanName: 'Commuter',
    totalAmount: 34.9,
    baseFeeAmount: 34.9,
    currencyId: 1,
    operatorCountry: 'DE',
    billingType: 'internal',
    paymentMethodType: 'card',
    paymentDetails: { methodType: 'card', cardNetwork: 'visa', name: 'Visa 4242' },
    paymentMethodLast4: '4242',
    receiptUrl: `${HERE}/documents/receipts/subscription-${801 + index}.pdf`,
  }));

const profileOf = (id: number, firstName: string, lastName: string) => ({
  id,
  firstName,
  lastName,
  email: `${firstName.toLowerCase()}@charge.demo`,
  locale: 'en' as const,
  operatorId: OWN_OPERATOR,
  operatorName: 'Charge Demo',
  operatorCountry: 'DE',
  receiveNewsAndPromotions: false,
  balances: [{ amount: 0, currencyId: 1 }],
});

/** Has charged for years, and has one of everything. */
const anna = (now: number): User => {
  const commuter = plans('DE', 1)[1];
  return newUser(
    {
      ...profileOf(ANNA, 'Anna', 'Bergmann'),
      phone: '+4930231251010',
      address: 'Knaackstraße 53',
      city: 'Berlin',
      postalCode: '10435',
      country: 'DE',
      state: 'BE',
      vehicleNo: 'B-AB 2026',
      email_verified_at: ago(now, 700),
      phone_verified_at: ago(now, 700),
      balances: [{ amount: 42.6, currencyId: 1 }],
      userGroupIds: [1],
    },
    {
      password: DEMO_PASSWORD,
      answeredTerms: { ...ANSWERED_TERMS },
      paymentMethods: [
        { ...card(201, 'Visa 4242', 'visa'), default: true },
        card(202, 'Mastercard 3155', 'mastercard'),
        { ...card(203, 'Visa 0119', 'visa'), hasExpired: true, expirationYear: 2025 },
      ],
      balanceHistory: balanceHistory(now),
      vouchers: [
        {
          id: 301,
          title: 'Summer in the city',
          totalAmount: 20,
          remainingAmount: 12.4,
          currencyId: 1,
          operatorCountry: 'DE',
          expiryDate: ago(now, -45),
        },
      ],
      subscription: commuter
        ? {
            plan: commuter,
            status: 'active',
            endDate: ago(now, -18),
            allowancesUsage: { ac: 96.5 },
            fees: {
              totalAmount: { due: 0 },
              baseFeeAmount: { total: 34.9 },
              personalChargePointFeeAmount: { total: 0 },
              chargingFeeAmount: { total: 0, paid: 0, due: 0 },
            },
          }
        : null,
      subscriptionBills: subscriptionBills(now),
      bankDetails: { bank_iban: 'DE02120300000000202051', bank_name: 'Northern Savings Bank', bank_address: 'Berlin' },
      reimbursementReports: [3, 2, 1].map((quarter) => ({
        id: 400 + quarter,
        document_date: `15.${String(quarter * 3 + 1).padStart(2, '0')}.2026`,
        period_display_name: `Quarter ${quarter} 2026`,
        total_amount: (9.4 + quarter).toFixed(2),
        currency_id: 1,
        operatorCountry: 'DE',
        total_energy: 460_000 + quarter * 48_000,
        download_url: `${HERE}/documents/receipts/reimbursement-2026-q${quarter}.pdf`,
      })),
      favourites: [
        { id: 1076, evseIds: [], isFavorite: true },
        { id: 1001, evseIds: [20_001], isFavorite: true },
        { id: 1013, evseIds: [], isFavorite: true },
      ],
      idTags: [
        { id: 501, type: 'rfid', name: 'Key ring', token: '04A2B9C17F6180', status: 'active', payment_method: 'auto' },
        {
          id: 502,
          type: 'rfid',
          name: 'Spare card',
          token: '04D41E0A552C80',
          status: 'suspended',
          payment_method: 201,
        },
        {
          id: 504,
          type: 'rfid',
          name: 'Lost card',
          token: '04E7730B219A80',
          status: 'disabled',
          payment_method: 'auto',
        },
        {
          id: 505,
          type: 'rfid',
          name: 'Trial card',
          token: '0419C5D2663B80',
          status: 'expired',
          payment_method: 'auto',
          expire_at: ago(now, 40),
        },
        {
          id: 503,
          type: 'mac_address',
          name: 'Family car',
          token: '0A1B2C3D4E5F',
          vid: 'VID:0A1B2C3D4E5F',
          status: 'active',
          payment_method: 'default',
          vehicle_type: 'private_car',
        },
      ],
      certificates: [
        {
          id: 511,
          pcId: 'WMIV1234567890ABC1',
          name: 'Family car',
          vehicleType: 'private',
          idTags: [
            { id: 512, name: 'DECHDC000001', status: 'active', expireAt: ago(now, -500), paymentMethod: 'default' },
            { id: 513, name: 'DECHDC000002', status: 'active', expireAt: ago(now, -3), paymentMethod: 201 },
            { id: 514, name: 'DECHDC000003', status: 'expired', expireAt: ago(now, 30), paymentMethod: 'default' },
          ],
        },
      ],
    },
  );
};

/** Has just signed up, and may use Anna's charger at home. */
const ben = (now: number): User =>
  newUser(
    { ...profileOf(BEN, 'Ben', 'Okafor'), email_verified_at: ago(now, 20) },
    { password: DEMO_PASSWORD, answeredTerms: { ...ANSWERED_TERMS } },
  );

/** Everything waits for her: an unpaid session, an e-mail address to confirm, terms to accept. */
const carla = (): User =>
  newUser(profileOf(CARLA, 'Carla', 'Neumann'), {
    password: DEMO_PASSWORD,
    // The version before the current one.
    answeredTerms: { 10: true },
    paymentMethods: [{ ...card(221, 'Maestro 0341', 'maestro'), default: true }],
  });

/** Owns the charger in the courtyard. */
const dora = (now: number): User =>
  newUser(
    { ...profileOf(DORA, 'Dora', 'Lindner'), email_verified_at: ago(now, 400) },
    { password: DEMO_PASSWORD, answeredTerms: { ...ANSWERED_TERMS } },
  );

/** Lives in the second country, whose payment processor has a sheet of its own. Her company pays some sessions. */
const gwen = (now: number): User =>
  newUser(
    {
      ...profileOf(GWEN, 'Gwen', 'Pritchard'),
      operatorCountry: 'GB',
      email_verified_at: ago(now, 90),
      balances: [{ amount: 3.2, currencyId: 2 }],
    },
    {
      password: DEMO_PASSWORD,
      answeredTerms: { ...ANSWERED_TERMS },
      paymentMethods: [
        { ...card(271, 'Visa 4242', 'visa'), default: true },
        card(272, 'Mastercard 3155', 'mastercard'),
        card(273, 'Maestro 0341', 'maestro'),
        { ...card(274, 'Avon Couriers', 'unknown'), methodType: 'corporate' },
      ],
    },
  );

/** Her sessions have ended in all the rarer ways. */
const paula = (now: number): User =>
  newUser(
    {
      ...profileOf(PAULA, 'Paula', 'Winter'),
      email_verified_at: ago(now, 60),
      balances: [{ amount: 30, currencyId: 1 }],
    },
    {
      password: DEMO_PASSWORD,
      answeredTerms: { ...ANSWERED_TERMS },
      paymentMethods: [
        { ...card(281, 'Visa 4242', 'visa'), default: true },
        card(282, 'Mastercard 3155', 'mastercard'),
        card(283, 'Maestro 0341', 'maestro'),
      ],
    },
  );

const withCard = (now: number, id: number, names: [string, string], more?: Partial<User>): User =>
  newUser(
    { ...profileOf(id, ...names), email_verified_at: ago(now, 200) },
    {
      password: DEMO_PASSWORD,
      answeredTerms: { ...ANSWERED_TERMS },
      paymentMethods: [{ ...card(id * 10, 'Visa 4242', 'visa'), default: true }],
      ...more,
    },
  );

/** Pays once a month for all that he has charged. */
const otto = (now: number): User => {
  const plan = plans('DE', 1)[2];
  const session = { currencyId: 1, operatorCountry: 'DE', totalEnergy: 31_400, totalDuration: 8400 };
  const day = (days: number) => writtenDate(now - days * DAY);
  return withCard(now, OTTO, ['Otto', 'Richter'], {
    subscription: plan && {
      plan,
      status: 'active',
      endDate: ago(now, -9),
      fees: {
        totalAmount: { due: 25.6 },
        baseFeeAmount: { total: 4.9 },
        personalChargePointFeeAmount: { total: 2.5 },
        chargingFeeAmount: { total: 30.6, paid: 12.4, due: 18.2 },
      },
    },
    subscriptionSessions: [
      { ...session, sessionId: 8102, startDate: day(3), name: 'Kollwitzplatz', totalAmount: 18.2, isPaid: false },
      { ...session, sessionId: 8101, startDate: day(16), name: 'Home', totalAmount: 12.4, isPaid: true },
    ],
  });
};

/** Her charger at home wants a plan, which she hasn't yet. */
const rita = (now: number): User => withCard(now, RITA, ['Rita', 'Sommer']);

export const drivers = (now: number): User[] => [
  anna(now),
  ben(now),
  carla(),
  dora(now),
  gwen(now),
  paula(now),
  otto(now),
  rita(now),
];
