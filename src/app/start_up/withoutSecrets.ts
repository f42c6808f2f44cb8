/** Whoever knows the end of such a link can confirm an address, sign in, or set a password. */
const SECRET_ENDING = /(\/(?:profile\/verify\/email|login-link|password\/reset)\/).+/;

/** An address as a crash report may tell it. Queries hold the user's position, what they searched for, and keys. */
export const withoutSecrets = (address: string): string => address.replace(/[?#].*/s, '').replace(SECRET_ENDING, '$1…');
