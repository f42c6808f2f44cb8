import { useSettings } from '@/features/operator_settings/data/useSettings';

/** Whether the operator has any in-app message that a user could switch off. */
export const useShouldShowInAppMessage = (): boolean =>
  Object.values(useSettings().oneSignal?.triggers ?? {}).some(Boolean);
