import { DEFAULT_TOAST_DURATION, type ToastOptions, type ToastType } from './ToastRequest';
import { ToastService } from './ToastService';

const showToast = (type: ToastType, text: string, options?: ToastOptions) =>
  ToastService.addNotification({ ...options, type, text });

const toasts = {
  showToast,
  showInfoToast: (text: string, options?: ToastOptions) => showToast('info', text, options),
  showSuccessToast: (text: string, options?: ToastOptions) => showToast('success', text, options),
  showWarningToast: (text: string, options?: ToastOptions) => showToast('warning', text, options),
  showErrorToast: (text: string, options?: ToastOptions) =>
    showToast('error', text, { ...options, visibilityTime: options?.visibilityTime ?? 2 * DEFAULT_TOAST_DURATION }),
};

/** Always the same functions. Texts have to be translated already. */
export const useToast = () => toasts;
