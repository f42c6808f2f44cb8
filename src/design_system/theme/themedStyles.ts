import { StyleSheet } from 'react-native';

import type { Theme } from '../types/Theme';

/**
 * Styles that are made once for each theme, for parts that stand on a screen by the hundred: in a
 * browser a ready style costs a third of one that is written out in render.
 */
export const themedStyles = <Styles extends StyleSheet.NamedStyles<Styles>>(make: (theme: Theme) => Styles) => {
  const made = new WeakMap<Theme, Styles>();
  return (theme: Theme): Styles => {
    const known = made.get(theme);
    if (known) return known;
    const styles = StyleSheet.create(make(theme));
    made.set(theme, styles);
    return styles;
  };
};
