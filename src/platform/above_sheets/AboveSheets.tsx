import type { AboveSheetsProps } from './types';

/** What the app draws last stands above all its screens. */
export const AboveSheets = ({ children }: AboveSheetsProps) => children;
