import { type ReactNode, useEffect, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { type PaymentMethodIntent, PaymentProcessorTypeEnum, type QorPayMessage } from '@/backend_client';
import { Loader, Typography, useTheme, useToast } from '@/design_system';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { followMethodPage, type PageStage } from '../../data/methods/followMethodPage';
import {
  useLazyGetTransactionStatusQuery,
  useMarkTransactionAsFailedMutation,
} from '../../data/methods/PaymentsEndpoints';
import type { ProcessorType } from '../../data/processor/processorRules';
import { getQorPayInjectedScript, isQorPayProcessor } from '../../data/processor/qorPay';
import { PaymentPage } from '../pages/PaymentPage';

interface Props {
  /** The intent that this page is for. Another intent needs another `key`. */
  paymentMethodResponse: PaymentMethodIntent;
  currentPaymentProcessor: ProcessorType | undefined;
  isError: boolean;
  renderAlert: () => ReactNode;
  onSubmit: (message?: QorPayMessage) => void;
}

/** These processors send the page's HTML in place of its address. */
const SENDS_HTML: unknown[] = [PaymentProcessorTypeEnum.HyperPay, PaymentProcessorTypeEnum.Transbank];

/** The processor's page for a new method, and what follows it. */
export const WebViewPaymentMethod = ({
  paymentMethodResponse: intent,
  currentPaymentProcessor: processor,
  isError,
  renderAlert,
  onSubmit,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [stage, show] = useState<PageStage>('page');
  const [markFailed] = useMarkTransactionAsFailedMutation();
  const [readStatus] = useLazyGetTransactionStatusQuery();
  const submit = useStableCallback(onSubmit);
  const goBack = useLeave();
  const { showErrorToast } = useToast();
  /** Tells by a toast, as an alert would close with this screen. */
  const leave = () => {
    showErrorToast(t('addPaymentMethod:error'));
    goBack();
  };
  const [{ start, onMessage, ...listeners }] = useState(() =>
    followMethodPage(intent, processor, {
      show,
      submit,
      leave,
      markFailed: (transactionId, payload) => void markFailed({ transactionId, payload }),
      readStatus: async (transactionId) => (await readStatus(transactionId).unwrap()).pspStatus,
    }),
  );
  useEffect(() => start(), [start]);

  if (isError || stage === 'failed') return <ScreenContainerView>{renderAlert()}</ScreenContainerView>;
  if (stage === 'processing') {
    return (
      <ScreenContainerView style={{ alignItems: 'center', justifyContent: 'center', gap: theme.spacingXS }}>
        <Typography type="h2" textAlign="center" bold={false}>
          {t('addPaymentMethod:payment-method-processing')}
        </Typography>
        <Loader size="M" />
      </ScreenContainerView>
    );
  }
  const page = intent.redirectUrl ?? '';
  return (
    <PaymentPage
      title={t('payment_methods:add_type.add_card_payment')}
      source={SENDS_HTML.includes(processor) ? { html: page } : { address: page }}
      {...listeners}
      {...(isQorPayProcessor(processor) && { onMessage, injectedScript: getQorPayInjectedScript() })}
    />
  );
};
