/** An EVSE's rating, with as many decimals as it has: "7.4 kW AC". */
export const formatPower = (watts: number, suffix?: string): string =>
  `${Math.trunc(watts) / 1000} kW${suffix ? ` ${suffix.toUpperCase()}` : ''}`;

export const truncateEvseId = (identifier: string): string =>
  identifier.length <= 10 ? identifier : `${identifier.slice(0, 5)}...${identifier.slice(-5)}`;
