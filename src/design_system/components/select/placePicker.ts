/** The greatest height of the list of options, in points. */
export const MAX_HEIGHT = 200;

/** At which end of the open control the field is: with "top", the list hangs below it. */
export type PickerDirection = 'top' | 'bottom';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Surroundings {
  field: Box;
  window: { width: number; height: number };
  searchable: boolean;
  isAndroid: boolean;
  isRTL: boolean;
}

export interface PickerPlace {
  direction: PickerDirection;
  /** Holds field and list; `start` counts from the edge where reading starts. */
  box: { start: number; top: number; width: number; height: number };
}

/** Android's keyboard covers less of the screen than that of iOS. */
const opensDownward = ({ field, window, searchable, isAndroid }: Surroundings): boolean => {
  const below = window.height - field.y - field.height;
  const hasRoomBelow = below >= MAX_HEIGHT + 20;
  if (isAndroid) return !(searchable && field.y > 0.65 * window.height) && hasRoomBelow;
  // Above the field, the screen's edge would cut the list off, its search box first.
  if (hasRoomBelow && field.y < MAX_HEIGHT + 20) return true;

  const keyboard = searchable ? 350 : 0;
  return !(searchable && field.y > 0.4 * window.height) && below - keyboard >= MAX_HEIGHT + 50;
};

export const placePicker = (surroundings: Surroundings): PickerPlace => {
  const { field, window, isRTL } = surroundings;
  const start = isRTL ? window.width - field.x - field.width : field.x;
  return opensDownward(surroundings)
    ? { direction: 'top', box: { start, top: field.y, width: field.width, height: field.height } }
    : {
        direction: 'bottom',
        box: {
          start,
          top: Math.max(0, field.y - MAX_HEIGHT - 1),
          width: field.width,
          height: MAX_HEIGHT + field.height + 1,
        },
      };
};
