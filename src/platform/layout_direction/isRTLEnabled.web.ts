/** Whether the page is laid out right to left. */
export const isRTLEnabled = (): boolean => typeof document !== 'undefined' && document.documentElement.dir === 'rtl';
