import { BankTransferTypeEnum, isMember, type PaymentMethod, PaymentMethodTypeEnum } from '@/backend_client';

import { BALANCE, type PLATFORM } from './waysToPay';

/** What a payment is made with: a kind of saved method, the wallet's balance or the phone's own wallet. */
export type PaymentType = PaymentMethodTypeEnum | typeof BALANCE | typeof PLATFORM;

export const formatPaymentMethodTitle = ({ name }: PaymentMethod): string => name;

export const setDefaultAmongPaymentMethods = (methods: PaymentMethod[], id: PaymentMethod['id']): PaymentMethod[] =>
  methods.map((method) => ({ ...method, default: method.id === id }));

const NON_CARD_TYPES: readonly unknown[] = [
  PaymentMethodTypeEnum.Subscription,
  PaymentMethodTypeEnum.Corporate,
  PaymentMethodTypeEnum.BankTransfer,
  BALANCE,
];

export const isSelectedPaymentMethodNonCard = (type?: PaymentType | null): boolean => NON_CARD_TYPES.includes(type);

/** Also true while nothing is chosen: a card is the usual case. */
export const isSelectedPaymentMethodCard = (type?: PaymentType | null): boolean =>
  !isSelectedPaymentMethodNonCard(type);

/** @public */
export const isSelectedPaymentMethodBankTransfer = (type?: BankTransferTypeEnum | null): boolean =>
  isMember(BankTransferTypeEnum, type);

export const isSelectedPaymentMethodSepa = (type?: BankTransferTypeEnum | null): boolean =>
  type === BankTransferTypeEnum.Sepa;

export const validMethods = (methods: readonly PaymentMethod[]): PaymentMethod[] =>
  methods.filter(({ hasExpired }) => !hasExpired);

/** The methods that the user has added, and may delete; not those of a subscription or a company. */
export const ownMethods = (methods: readonly PaymentMethod[] = []): PaymentMethod[] =>
  methods.filter(
    ({ methodType }) =>
      methodType !== PaymentMethodTypeEnum.Subscription && methodType !== PaymentMethodTypeEnum.Corporate,
  );
