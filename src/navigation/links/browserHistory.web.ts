import type { LinkingOptions } from '@react-navigation/native';

/**
 * The browser's own buttons go through the screens, while its address stays "/": it would show e-mail addresses,
 * login codes and a charger's key to whoever looks over the shoulder or into the history.
 */
export const browserHistory: LinkingOptions<object> | undefined = {
  prefixes: [],
  getPathFromState: () => '/',
  getStateFromPath: () => undefined,
};
