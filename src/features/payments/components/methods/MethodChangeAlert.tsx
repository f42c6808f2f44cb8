/*
 * Shows at most one alert at the bottom of the screen, about the change that useMethodChanges ran
 * last. The function notice turns the request states held by that hook into the props of an Alert,
 * and the close handlers lead back to the hook, so closing a failure also moves a deletion on or
 * ends it. Nothing is drawn while a question of the deletion is open.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, SCREEN_COLUMN, useTheme } from '@/design_system';

import { formatPaymentMethodTitle } from '../../data/methods/paymentMethodRules';
import { usePaymentMethodsWithDefault } from '../../data/methods/usePaymentMethodsWithDefault';
import { PaymentMethodsContainerTestID } from '../testIds';
import type { MethodChanges } from './useMethodChanges';

/** Tells the outcome of the latest change; failures go first. */
export const MethodChangeAlert = ({ changes }: { changes: MethodChanges }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { defaultPaymentMethod } = usePaymentMethodsWithDefault();
  const { deletion, defaultChange, removalError } = changes;
  // Gives undefined when no message can be read from the error, so each use below has a translated
  // text to fall back on.
  const wordsOf = (error: unknown) => getResponseErrorMessage(error)?.message;

  const notice = (): ComponentProps<typeof Alert> | undefined => {
    if (defaultChange.error) {
      const title = t('payment_methods:default_method_selection_error');
      // With a deletion under way, the new default was one of its steps. A plain change of the
      // default clears the deletion first, so it gets the other advice.
      const advice = t(
        deletion ? 'payment_methods:deletion_blocked_select_valid_card' : 'payment_methods:please_choose_another',
      );
      return {
        type: 'danger',
        title,
        message: `${wordsOf(defaultChange.error) || title} ${advice}`,
        onClose: changes.dismissDefaultError,
        testID: PaymentMethodsContainerTestID.DEFAULT_METHOD_SETTING_ERROR_TOAST,
      };
    }
    if (removalError) {
      return {
        type: 'danger',
        title: t('payment_methods:remove_failed'),
        message: wordsOf(removalError) || t('payment_methods:unable_to_delete'),
        onClose: changes.dismissRemovalError,
      };
    }
    // The message names the default method, so there is no success alert without one. A deletion
    // that has set a new default gets here too, since its success doesn't reset defaultChange.
    if (!defaultChange.isSuccess || !defaultPaymentMethod) return undefined;
    return {
      type: 'success',
      title: t('payment_methods:default_method_updated_title'),
      message: t('payment_methods:default_method_updated_message', {
        cardNumber: formatPaymentMethodTitle(defaultPaymentMethod),
      }),
      onClose: defaultChange.reset,
      testID: PaymentMethodsContainerTestID.UPDATED_METHOD_TOAST,
    };
  };

  // While asking is set, a question waits for its answer. It is null while the steps of a deletion
  // run and after one has failed, and then the outcome may show.
  const alert = deletion?.asking ? undefined : notice();
  if (!alert) return null;
  return (
    <View style={[SCREEN_COLUMN, { position: 'absolute', bottom, padding: theme.spacingS }]}>
      <View style={{ backgroundColor: theme.colorBase, borderRadius: theme.roundnessBorderRadius }}>
        <Alert key={alert.title} dismissable {...alert} />
      </View>
    </View>
  );
};
