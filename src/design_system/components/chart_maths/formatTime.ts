const twoDigits = (part: number) => String(part).padStart(2, '0');

/** The clock time here: "09:05". */
export const formatTime = (time: Date): string => `${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`;
