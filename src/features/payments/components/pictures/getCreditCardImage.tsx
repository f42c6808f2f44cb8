/*
 * Finds the picture for a way to pay. The payment type is looked at first, and the card network
 * counts only where no other type matches. Saved methods come in through pictureOfMethod, which
 * brings them into the shape that the switch reads.
 */
import type { ComponentType, ReactElement } from 'react';
import type { SvgProps } from 'react-native-svg';

import {
  BankTransferTypeEnum,
  type PaymentMethod,
  PaymentMethodCardNetworkEnum,
  PaymentMethodTypeEnum,
  WalletTypeEnum,
} from '@/backend_client';

import { BALANCE, PLATFORM } from '../../data/methods/waysToPay';
import { GlyphPicture } from './GlyphPicture';
import {
  ApplePayMark,
  GenericCardLogo,
  GooglePayMark,
  MaestroLogo,
  MastercardLogo,
  PayPalLogo,
  SepaLogo,
  VisaLogo,
} from './logos';

/**
 * Plain strings instead of the backend's enums, so that BALANCE and PLATFORM fit as types too.
 */
export interface PicturedMethod {
  paymentType?: string | null;
  cardNetwork?: string | null;
  bankTransferType?: string | null;
  walletType?: string | null;
}

/**
 * The keys are unknown so that a missing or unfamiliar network can be looked up without a cast; it
 * just finds nothing.
 */
const CARD_LOGOS = new Map<unknown, ComponentType<SvgProps>>([
  [PaymentMethodCardNetworkEnum.Visa, VisaLogo],
  [PaymentMethodCardNetworkEnum.Mastercard, MastercardLogo],
  [PaymentMethodCardNetworkEnum.Maestro, MaestroLogo],
  [PaymentMethodCardNetworkEnum.Paypal, PayPalLogo],
]);

/** The picture of a way to pay. It has a size of its own, and takes that of an `externalSVG` slot. */
export const getCreditCardImage = (method: PicturedMethod): ReactElement<SvgProps> | undefined => {
  // A method without a type counts as a card, so a Visa network alone is enough to get the Visa
  // logo.
  switch (method.paymentType ?? PaymentMethodTypeEnum.Card) {
    case PaymentMethodTypeEnum.Subscription:
      return <GlyphPicture glyph="ballot-check" />;
    case BALANCE:
      return <GlyphPicture glyph="coins" />;
    case PLATFORM:
      // Whatever isn't Apple Pay gets the Google mark, a missing walletType included.
      return method.walletType === WalletTypeEnum.Applepay ? <ApplePayMark /> : <GooglePayMark />;
    case PaymentMethodTypeEnum.Corporate:
      return undefined;
    case PaymentMethodTypeEnum.BankTransfer:
      return method.bankTransferType === BankTransferTypeEnum.Sepa ? <SepaLogo /> : <GlyphPicture glyph="bank" />;
    default: {
      // Types that the switch doesn't name land here as well, and get the generic card unless
      // their network is in the map.
      const Logo = CARD_LOGOS.get(method.cardNetwork) ?? GenericCardLogo;
      return <Logo />;
    }
  }
};

export const pictureOfMethod = ({ methodType, cardNetwork, bankTransferType }: PaymentMethod) =>
  getCreditCardImage({ paymentType: methodType, cardNetwork, bankTransferType });
