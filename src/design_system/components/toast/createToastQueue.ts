import type { ToastRequest } from './ToastRequest';

/** Draws one toast at a time, and says when it has come and when it has gone. */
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
     * The next user doesn't read what the last one was to be told. All that was under way is given up the moment that they
     * leave, so their screens speak of it at once.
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
