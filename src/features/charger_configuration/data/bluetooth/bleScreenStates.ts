/*
 * Chooses the text keys for each state of the Bluetooth screen. The title comes from `titlesMap`
 * by state alone; `getBleComponentTexts` gives the rest and looks at the platform only when
 * Bluetooth is not enabled. A key left out means that the state has no such text, as with the
 * button while scanning.
 */
import type { TextKey } from '@/app/localisation/TextKey';

export const BLEScreenState = Object.freeze({
  NOT_ENABLED: 'not-enabled',
  SCANNING: 'scanning',
  NOT_FOUND: 'not-found',
  ERROR_CONNECTING: 'error-connecting',
} as const);
export type BLEScreenState = (typeof BLEScreenState)[keyof typeof BLEScreenState];

const TEXTS = 'ble-onboarding:bluetooth-connection';

/**
 * `satisfies` makes a state without a title a type error, yet keeps the literal type of each key.
 */
export const titlesMap = {
  [BLEScreenState.NOT_ENABLED]: `${TEXTS}.titles.enable`,
  [BLEScreenState.SCANNING]: `${TEXTS}.titles.scanning`,
  [BLEScreenState.NOT_FOUND]: `${TEXTS}.titles.not-found`,
  [BLEScreenState.ERROR_CONNECTING]: `${TEXTS}.titles.unable`,
} as const satisfies Record<BLEScreenState, TextKey>;

interface Texts {
  descriptionTextKey: TextKey;
  buttonTextKey?: TextKey;
  footerTextKey?: TextKey;
}

export const getBleComponentTexts = (state: BLEScreenState, isIos: boolean): Texts => {
  switch (state) {
    case BLEScreenState.NOT_ENABLED:
      return {
        descriptionTextKey: `${TEXTS}.enable-description`,
        buttonTextKey: isIos ? `${TEXTS}.open-settings-button` : `${TEXTS}.enable-button`,
        footerTextKey: isIos ? `${TEXTS}.enable-footnote` : undefined,
      };
    case BLEScreenState.SCANNING:
      return { descriptionTextKey: `${TEXTS}.scanning-description` };
    case BLEScreenState.NOT_FOUND:
      return { descriptionTextKey: `${TEXTS}.not-found-description`, buttonTextKey: `${TEXTS}.scan-again-button` };
    case BLEScreenState.ERROR_CONNECTING:
      return { descriptionTextKey: `${TEXTS}.unable-to-connect-description`, buttonTextKey: `${TEXTS}.retry-button` };
  }
};
