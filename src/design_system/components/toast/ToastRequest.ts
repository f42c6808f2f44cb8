export const ToastType = Object.freeze({
  info: 'info',
  success: 'success',
  warning: 'warning',
  error: 'error',
} as const);
export type ToastType = keyof typeof ToastType;

/** Milliseconds for which a toast stays; an error stays twice as long. */
export const DEFAULT_TOAST_DURATION = 2000;

export interface ToastOptions {
  visibilityTime?: number;
  /** Further props for the toast's view, such as a `testID`. */
  props?: Readonly<Record<string, unknown>>;
}

export interface ToastRequest extends ToastOptions {
  type: ToastType;
  text: string;
}
