interface Props {
  by: number;
}

/** Phones widen a small control's touch area by its `hitSlop`. */
export const TouchArea = (_props: Props) => null;
