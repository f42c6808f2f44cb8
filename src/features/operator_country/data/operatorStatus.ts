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
  /** Also true where no country is needed, and until the operator has answered. */
  isOperatorCountrySelected: boolean;
  /** The way in begins with the choice of a country. */
  shouldSetupOperator: boolean;
  /** Reads that need a country wait. */
  isOperatorCountryNotSelected: boolean;
  operatorCountry?: CountryCode;
}

/** A choice among no countries would hold the user up for ever. */
export const hasChoiceOfCountry = ({ isEnabled, countries }: OperatorSetup): boolean =>
  isEnabled && countries.length > 0;

export const operatorStatus = ({ setup, operatorCountry, isSignedIn, isGuest }: Situation): OperatorStatus => {
  const isOperatorSetupEnabled = setup !== undefined && hasChoiceOfCountry(setup);
  const isOperatorCountrySelected = !isOperatorSetupEnabled || Boolean(operatorCountry);
  return {
    isOperatorSetupEnabled,
    isOperatorCountrySelected,
    shouldSetupOperator: !isSignedIn && !isOperatorCountrySelected,
    isOperatorCountryNotSelected: !isSignedIn && !isGuest && !isOperatorCountrySelected,
    operatorCountry,
  };
};
