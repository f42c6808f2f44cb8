interface Timed {
  time: Date;
}

/** Sorts the earliest first. */
export const timeComporatorAsc = (a: Timed, b: Timed): number => a.time.getTime() - b.time.getTime();
