const [MINUS, POINT, ZERO] = [45, 46, 48];
/** Whole numbers of up to 15 digits are exact, so one division gives the same result as `parseFloat`. */
const EXACT_LENGTH = 15;

/** `parseFloat` of a part of a text, but several times as fast: the map reads many thousand pins. */
export const readDecimal = (text: string, start: number, end: number): number => {
  const isNegative = text.charCodeAt(start) === MINUS;
  let digits = 0;
  let divisor = 0;
  let isPlain = end - start <= EXACT_LENGTH && end - start > 2;
  for (let at = isNegative ? start + 1 : start; isPlain && at < end; at += 1) {
    const sign = text.charCodeAt(at);
    if (sign >= ZERO && sign <= ZERO + 9) {
      digits = digits * 10 + sign - ZERO;
      divisor *= 10;
    } else if (sign === POINT && divisor === 0) divisor = 1;
    else isPlain = false;
  }
  return isPlain ? (isNegative ? -digits : digits) / (divisor || 1) : Number.parseFloat(text.slice(start, end));
};
