import type { CountryCode, OperatorSetup } from '@/backend_client';

interface Situation {
  /** Absent until it has been read. */
  setup?: OperatorSetup;
  operatorCountry?: CountryCode;
  isSignedIn: boolean;
  isGuest: boolean;
}

export interface OperatorStatus {
  /** The operator has the user choose a country. */
  isOperatorSetupEnabled: boolean;
  /** Also true where none is needed, and until the operator has said so. */
  isOperatorCountrySelected: boolean;
  /** The way in begins with the choice of a country. */
  shouldSetupOperator: boolean;
  /** Reads that need a country wait. */
  isOperatorCountryNotSelected: boolean;
  operatorCountry?: CountryCode;
}

export const operatorStatus = ({ setup, operatorCountry, isSignedIn, isGuest }: Situation): OperatorStatus => {
  const isOperatorSetupEnabled = setup?.isEnabled === true;
  const isOperatorCountrySelected = !isOperatorSetupEnabled || Boolean(operatorCountry);
  return {
    isOperatorSetupEnabled,
    isOperatorCountrySelected,
    shouldSetupOperator: !isSignedIn && !isOperatorCountrySelected,
    isOperatorCountryNotSelected: !isSignedIn && !isGuest && !isOperatorCountrySelected,
    operatorCountry,
  };
};
