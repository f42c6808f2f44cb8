/** Pages and links come from outside: what they name may run code or reach into the device, unless its kind is known. */
export const isWebAddress = (address: string): boolean => /^https?:\/\/[^/]/i.test(address) && URL.canParse(address);

/** What a link in a text may lead to. */
export const isTextLink = (address: string): boolean => isWebAddress(address) || /^(mailto|tel):/i.test(address);
