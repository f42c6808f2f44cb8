/** Whoever knows the end of such a link can confirm an address, sign in, set a password, join a company or redeem a voucher. */
const SECRET_ENDING =
  /(\/(?:verify\/?email|login-?link|reset|invite|acceptPartnerInvite|share-code|public\/v|redeem_?voucher|public\/receipts|receiptPortal)\/).+/i;

/** An address as a crash report may tell it. Queries hold the user's position, what they searched for, and keys. */
export const withoutSecrets = (address: string): string => address.replace(/[?#].*/s, '').replace(SECRET_ENDING, '$1…');
