import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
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
  const navigation = useAppNavigation();
  const { showErrorToast } = useToast();
  return async (saving: Promise<Outcome>): Promise<void> => {
    const { error } = await saving.catch((thrown: unknown) => ({ error: thrown }));
    if (!error) {
      if (navigation.isFocused()) navigation.goBack();
      return;
    }
    const text = explain?.(error);
    if (text !== null) showErrorToast(text ?? t('common:generic-error.message'));
  };
};
