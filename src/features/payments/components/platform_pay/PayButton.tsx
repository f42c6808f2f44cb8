/*
 * Draws the wallet's own pay button to suit the app's theme and the operator's processor.
 */
import { useAppSelector } from '@/app/state/hooks';
import { selectUserTheme } from '@/features/app_settings/data/settingsSlice';
import type { WalletButtonProps } from '@/platform/wallet_button/types';
import { WalletButton } from '@/platform/wallet_button/WalletButton';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { PLATFORM_TITLE } from '../../data/methods/waysToPay';
import { isPaymentProcessorWithSdk } from '../../data/processor/processorRules';

export const PlatformPayButtonTypes = Object.freeze({ Pay: 'Pay', TopUp: 'TopUp' } as const);

/** The button that pays by the phone's wallet. */
export const PayButton = (button: Pick<WalletButtonProps, 'buttonType' | 'onPress'>) => {
  const { paymentSettings } = usePaymentMethods();
  // The appearance is the colour of the button itself, so the dark theme takes the white one and
  // any other value the black one.
  const isDark = useAppSelector(selectUserTheme) === 'DARK';
  // This return must stay below the hooks, which React needs to run in the same order on every
  // render.
  if (!isPaymentProcessorWithSdk(paymentSettings?.paymentProcessor?.type)) return null;
  return (
    <WalletButton {...button} label={PLATFORM_TITLE} appearance={isDark ? 'White' : 'Black'} radius={28} height={44} />
  );
};
