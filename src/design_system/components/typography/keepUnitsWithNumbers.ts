import { Children, type ReactNode } from 'react';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

const number = /\d+(?:[.,]\d+|[ \u00a0']\d{3}(?!\d))*/.source;
const unit = /\s(?:(?:[kM]?Wh?|A|V|ct|k?m|[A-Z]{3})\b|[$£¥\u20A0-\u20CF])(?:\/\w+)?/.source;
const phoneNumber = /\+\d(?:[ ()-]*\d){6,}/.source;
/**
 * In Hebrew "06:00-22:00" would be laid out from the left, but "06:00 - 22:00" from the right; and "06:00 AM - 10:00
 * PM" would become "AM - 10:00 PM 06:00".
 */
const time = /\d\d?:\d\d(?:\s[AP]M\b|(?=-\d))/.source;
/** A plus or minus. Hebrew also joins "in" and "for" to a number by a hyphen, but a minus has no letter before it. */
const sign = /(?<![^\s(])[+-]/.source;
const ISLANDS = new RegExp(`${phoneNumber}|${time}|${sign}${number}(?:${unit})?|${number}${unit}`, 'g');

const isText = (child: ReactNode): child is string | number => typeof child === 'string' || typeof child === 'number';

/**
 * From right to left, "100 kWh" would be laid out as "kWh 100", and "+49" as "49+". So each quantity or phone number is
 * marked to be read from the left.
 */
export const keepUnitsWithNumbers = (children: ReactNode): ReactNode => {
  if (!isRTLEnabled()) return children;
  const parts = Children.toArray(children);
  const joined = parts.every(isText) ? [parts.join('')] : parts;
  return joined.map((part) => (typeof part === 'string' ? part.replace(ISLANDS, '\u2066$&\u2069') : part));
};
