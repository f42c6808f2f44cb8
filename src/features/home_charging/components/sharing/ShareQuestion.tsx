import { useTranslation } from '@/app/localisation/useTranslation';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

import type { useShareDecision } from './useShareDecision';

type Question = NonNullable<ReturnType<typeof useShareDecision>['question']>;

const WORDS = {
  accept: {
    title: 'personalAssets:sharing.accept-request-modal.title',
    text: 'personalAssets:sharing.accept-request-modal.description',
    yes: 'personalAssets:sharing.accept-request-modal.accept-button',
    no: 'personalAssets:sharing.accept-request-modal.cancel-button',
  },
  turnAway: {
    title: 'personalAssets:sharing.remove-request-modal.title',
    text: 'personalAssets:sharing.remove-access-modal.description',
    yes: 'personalAssets:sharing.remove-request-modal.remove-button',
    no: 'personalAssets:sharing.remove-request-modal.cancel-button',
  },
  remove: {
    title: 'personalAssets:sharing.remove-access-modal.title',
    text: 'personalAssets:sharing.remove-access-modal.description',
    yes: 'personalAssets:sharing.remove-access-modal.remove-button',
    no: 'personalAssets:sharing.remove-access-modal.cancel-button',
  },
} as const;

/** Asks the owner before somebody is let in, turned away or removed. */
export const ShareQuestion = ({ action, share, isLoading, confirm, onClose }: Question & { onClose: () => void }) => {
  const { t } = useTranslation();
  const words = WORDS[action === 'remove' && share.isPending ? 'turnAway' : action];
  return (
    <ConfirmModal
      isVisible
      isLoading={isLoading}
      title={t(words.title)}
      text={t(words.text, { memberName: share.userName })}
      confirmLabel={t(words.yes)}
      cancelLabel={t(words.no)}
      onConfirm={confirm}
      onClose={onClose}
    />
  );
};
