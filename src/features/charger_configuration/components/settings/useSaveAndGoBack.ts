import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { useToast } from '@/design_system';

interface Outcome {
  error?: unknown;
}

/**
 * Ends every setting of a charger: once saved, the screen closes; after a failure it stays, and a toast tells.
 * `explain` may return a better text than the general one, or null when the form shows the failure itself.
 */
export const useSaveAndGoBack = (explain?: (error: unknown) => string | null | undefined) => {
  const { t } = useTranslation();
  const leave = useLeave();
  const { showErrorToast } = useToast();
  const alone = useOneAtATime();
  const saveAndGoBack = async (save: () => Promise<Outcome>) => {
    const { error } = await save().catch((thrown: unknown) => ({ error: thrown }));
    if (!error) return leave();
    const text = explain?.(error);
    if (text !== null) showErrorToast(text ?? t('common:generic-error.message'));
  };
  return (save: () => Promise<Outcome>) => alone(() => saveAndGoBack(save));
};
