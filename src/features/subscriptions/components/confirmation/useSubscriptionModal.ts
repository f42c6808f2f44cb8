import { useIsFocused } from '@react-navigation/native';
import { useMemo, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { EmbeddedWebAppTrigger, type SubscriptionPlan, type UserSubscription } from '@/backend_client';
import type { TermsFormValues } from '@/features/auth/data/terms/termsForm';
import { requiresSCA } from '@/features/payments/data/processor/transactionRules';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';
import { useEmbeddedWebApp } from '@/shared/web_pages/useEmbeddedWebApp';

import { ActionType, type Activation } from '../../data/actions/ActionType';
import {
  activationContent,
  cancellationContent,
  type ConfirmationContent,
  failedPaymentContent,
} from '../../data/actions/confirmationContent';
import { getSubscriptionStatus } from '../../data/getSubscriptionStatus';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { useBillerName } from '../useBillerName';
import { useDueAmount } from '../useDueAmount';
import { usePaymentMethodSubscriptions } from '../usePaymentMethodSubscriptions';
import { useSubscriptionActions } from './useSubscriptionActions';

/** What a plan's buttons call. */
export interface PlanActions {
  onActivate: (plan: SubscriptionPlan, type: Activation) => void;
  handleCancel: () => void;
  /** Why the last cancellation failed. */
  error?: string;
}

export type Confirmation = ReturnType<typeof useSubscriptionModal>['modal'];

interface Options {
  onActionEnd?: () => void;
  /** Where only these plans help the user, no other one is bought again. What is owed for charging is asked for anyway. */
  planIds?: readonly SubscriptionPlan['id'][];
}

/** The dialog that confirms every action on a subscription. A failed payment opens it by itself. */
export const useSubscriptionModal = ({ onActionEnd, planIds }: Options = {}) => {
  const { t } = useTranslation();
  const { formatDate } = useDateTimeFormat();
  const { userSubscription: held } = useSubscriptionData();
  const { shouldTrigger, trigger } = useEmbeddedWebApp();
  const operatorName = useBillerName();
  const dueAmount = useDueAmount(held);
  const billingOf = usePaymentMethodSubscriptions();
  const [opened, open] = useState<ConfirmationContent & { plan?: SubscriptionPlan; held?: UserSubscription }>();
  const onClose = () => open(undefined);
  const running = useSubscriptionActions({ onCloseModal: onClose, onActionEnd });

  const isAskedFor = held?.plan.type !== 'pre-paid' || !planIds || planIds.includes(held.plan.id);
  const hasError = Boolean(held?.hasFailedPayment) && isAskedFor;
  const failure = useIsFocused() && held && hasError ? failedPaymentContent(t, held) : undefined;
  const news = failure && `${held?.status} ${failure.message}`;
  const [toldNews, setToldNews] = useState<string>();
  if (news !== toldNews) {
    setToldNews(news);
    if (failure) open(failure);
  }
  // The payment was made, or the plan cancelled, here or on another device.
  if (opened?.type === ActionType.Failed && !hasError) onClose();
  if (opened?.type === ActionType.Cancel && !running.loading && getSubscriptionStatus(held) !== 'active') onClose();

  const onActivate = useStableCallback((plan: SubscriptionPlan, type: Activation) => {
    const names = { subscriptionName: plan.name, operatorName };
    if (plan.name) open({ ...activationContent(t, type, names, billingOf(plan).payment.isExternal), plan });
  });

  const cancellation = useStableCallback(
    () =>
      held && {
        ...cancellationContent(t, held.plan, { dueAmount, date: held.endDate ? formatDate(held.endDate) : '' }),
        held,
      },
  );
  const handleCancel = useStableCallback(() => {
    if (!held) return;
    const moment = [EmbeddedWebAppTrigger.OnSubscriptionCancel, { subscriptionId: held.plan.id }] as const;
    if (shouldTrigger(...moment)) return void trigger(...moment);
    open(cancellation());
  });

  const onConfirm = async (terms: TermsFormValues) => {
    if (opened?.plan) await running.activateSubscription(opened.type, opened.plan, terms);
    else if (opened?.held) {
      await running.cancelSubscription(opened.held);
      // A question that is still open shows what is due by now.
      open((current) => (current?.held ? cancellation() : current));
    } else if (opened) await running.payFailedPayment(terms);
  };

  const { loading, loadingCancelSCA, error } = running;
  const transaction = isAskedFor ? held?.pendingTransaction : undefined;
  const actions: PlanActions = useMemo(() => ({ onActivate, handleCancel, error }), [onActivate, handleCancel, error]);
  return {
    actions,
    modal: {
      ...opened,
      isVisible: opened !== undefined,
      loading,
      loadingCancelSCA,
      hasError,
      hasScaRequired: requiresSCA(transaction),
      shouldShowCancelSCAButton:
        transaction?.status === 'pending' && (held?.plan.type === 'pre-paid' || requiresSCA(transaction)),
      onConfirm,
      onClose,
      handleCancelSubscriptionSCA: () => void (transaction && running.handleCancelSca(transaction.id)),
    },
  };
};
