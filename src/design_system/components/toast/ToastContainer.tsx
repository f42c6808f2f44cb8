import Toast, { type ToastConfig, type ToastConfigParams, type ToastProps } from 'react-native-toast-message';

import { DEFAULT_TOAST_DURATION, type ToastOptions, type ToastType } from './ToastRequest';
import { ToastAlert } from './ToastAlert';
import { ToastService } from './ToastService';

const draw =
  (type: ToastType) =>
  ({ text1 = '', isVisible, props }: ToastConfigParams<ToastOptions['props']>) => (
    <ToastAlert isVisible={isVisible} type={type} text={text1} onPress={ToastService.hideToast} {...props} />
  );

const VIEWS: ToastConfig = {
  info: draw('info'),
  success: draw('success'),
  warning: draw('warning'),
  error: draw('error'),
};

/** Stands once in the app, after everything that a toast must cover. */
export const ToastContainer = (props: ToastProps) => (
  <Toast
    {...props}
    config={VIEWS}
    topOffset={60}
    visibilityTime={DEFAULT_TOAST_DURATION}
    onShow={ToastService.onToastShow}
    onHide={ToastService.onToastHide}
  />
);
