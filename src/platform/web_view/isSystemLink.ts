/** Links that no page can show: the system has an app for them. */
export const isSystemLink = (address: string): boolean => /^(mailto|tel|sms):/i.test(address);
