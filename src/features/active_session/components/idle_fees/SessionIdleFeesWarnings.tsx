import { createElement } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design_system';

import { type IdleFees, leadingIdleFeeState } from '../../data/rules/idleFees';
import {
  IdleFeeAvailableState,
  IdleFeeBillableState,
  IdleFeeGracePeriodState,
  IdleFeePausedBillableState,
  IdleFeePausedGraceState,
} from './idleFeePanels';

const PANELS = {
  isInPausedBillableState: IdleFeePausedBillableState,
  isInBillableState: IdleFeeBillableState,
  isInPausedGraceState: IdleFeePausedGraceState,
  isInGraceState: IdleFeeGracePeriodState,
  isInAvailableState: IdleFeeAvailableState,
};

interface Props extends IdleFees {
  /** Set for a session that is over, where "fees may apply" is no news. */
  forceHideAvailableState?: boolean;
}

/** Tells what standing at the charger costs now. Of several states only the leading one shows. */
export const SessionIdleFeesWarnings = ({ idleFeeFields, idleFeeStates, forceHideAvailableState }: Props) => {
  const { theme } = useTheme();
  if (!idleFeeFields.isEligible) return null;
  const state = leadingIdleFeeState(idleFeeStates);
  const isShown = state && !(state === 'isInAvailableState' && forceHideAvailableState);
  return <View style={{ marginBottom: theme.spacingS }}>{isShown && createElement(PANELS[state], idleFeeFields)}</View>;
};
