import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { useToast } from '@/design_system';

interface Outcome {
  error?: unknown;
}

/**
 * How every setting of a charger ends: saved, it leads back; else a toast tells, and the screen stays. `explain` may
 * know better words than the general ones, or null when the form says it itself.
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
