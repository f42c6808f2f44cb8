import { AccessibilityInfo } from 'react-native';
import Toast from 'react-native-toast-message';

import { userStay } from '@/app/state/userStay';

import { createToastQueue } from './createToastQueue';

/** The app's one queue of toasts; `ToastContainer` draws them. */
export const ToastService = createToastQueue({
  show: ({ text, ...request }) => {
    Toast.show({ ...request, text1: text });
    AccessibilityInfo.announceForAccessibility(text);
  },
  hide: () => Toast.hide(),
});
userStay.atEachEnd(ToastService.forgetUser);
