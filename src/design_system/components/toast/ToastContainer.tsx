import Toast, { type ToastConfig, type ToastConfigParams, type ToastProps } from 'react-native-toast-message';

import { AboveSheets } from '@/platform/above_sheets/AboveSheets';

import { DEFAULT_TOAST_DURATION, type ToastOptions, type ToastType } from './ToastRequest';
import { ToastAlert } from './ToastAlert';
import { ToastService } from './ToastService';

const TOP = 60;

const draw =
  (type: ToastType) =>
  ({ text1 = '', isVisible, props }: ToastConfigParams<ToastOptions['props']>) => (
    <AboveSheets isShown={isVisible} top={TOP}>
      <ToastAlert isVisible={isVisible} type={type} text={text1} onPress={ToastService.hideToast} {...props} />
    </AboveSheets>
  );

const VIEWS: ToastConfig = {
  info: draw('info'),
  success: draw('success'),
  warning: draw('warning'),
  error: draw('error'),
};

/** Draws the toasts. It stands in the app only once, after everything that a toast must cover. */
export const ToastContainer = (props: ToastProps) => (
  <Toast
    {...props}
    config={VIEWS}
    topOffset={TOP}
    visibilityTime={DEFAULT_TOAST_DURATION}
    onShow={ToastService.onToastShow}
    onHide={ToastService.onToastHide}
  />
);
