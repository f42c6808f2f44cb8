import type { ToastRequest } from './ToastRequest';

/** Draws one toast at a time, and tells when it has come and when it has gone. */
export interface ToastHost {
  show: (request: ToastRequest) => void;
  hide: () => void;
}

const GAP = 200;

/** Shows toasts one after the other, in the order in which they were asked for. */
export const createToastQueue = (host: ToastHost) => {
  const waiting: ToastRequest[] = [];
  let isVisible = false;
  let isForNobody = false;
  let gap: ReturnType<typeof setTimeout> | undefined;

  const showNext = () => {
    const next = waiting.shift();
    if (next) host.show(next);
  };
  const onToastHide = () => {
    isVisible = false;
    clearTimeout(gap);
    gap = setTimeout(() => {
      if (!isVisible) showNext();
    }, GAP);
  };

  return {
    addNotification: (request: ToastRequest) => {
      if (isForNobody) return;
      waiting.push(request);
      if (!isVisible) showNext();
    },
    /**
     * Drops the toasts of a user who leaves, so that the next user doesn't read them. Work that ends with the leaving
     * fails at that very moment, so toasts that come then are dropped, too.
     */
    forgetUser: () => {
      waiting.length = 0;
      isForNobody = true;
      setTimeout(() => {
        isForNobody = false;
      });
    },
    onToastShow: () => {
      isVisible = true;
    },
    onToastHide,
    hideToast: () => {
      host.hide();
      onToastHide();
    },
  };
};
