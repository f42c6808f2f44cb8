export const powerText = (power: number, metrics?: string): string => (metrics ? `${power} ${metrics}` : `${power}`);
