import type { LinkingOptions } from '@react-navigation/native';

/** Only browsers have an address and a history. */
export const browserHistory: LinkingOptions<object> | undefined = undefined;
