import { useTranslation } from '@/app/localisation/useTranslation';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { getPaymentIntentErrorDetails } from '../../data/methods/addingErrors';
import { type PaymentsEndpoints, useLazyGetPaymentMethodIntentQuery } from '../../data/methods/PaymentsEndpoints';

/** Asks for a new intent each time that the screen comes into view, as an intent can be used only once. */
export const useFreshIntent = (
  request?: Parameters<typeof PaymentsEndpoints.endpoints.getPaymentMethodIntent.initiate>[0],
) => {
  const { t } = useTranslation();
  const [ask, { data, error, isLoading, isUninitialized }] = useLazyGetPaymentMethodIntentQuery();
  const renew = () => ask(request);
  useFocusCallbacks({ onFocus: () => void renew() });
  return {
    intent: data,
    isLoading: isLoading || isUninitialized,
    failure: { show: error !== undefined, ...getPaymentIntentErrorDetails(error, t) },
    renew,
  };
};
