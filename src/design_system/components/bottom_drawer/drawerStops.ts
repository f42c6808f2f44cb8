import type { Theme } from '../../types/Theme';

const HANDLE_HEIGHT = 5;

/** The heights at which the drawer rests: the first shows the handle and just the main content. */
export const drawerStops = (mainHeight: number, { spacingS }: Pick<Theme, 'spacingS'>): (number | string)[] => [
  mainHeight + 2 * spacingS + HANDLE_HEIGHT,
  '90%',
  '100%',
];
