import { createContext } from 'react';

/** Ids by which a dialog finds the words that name and describe it. */
export const DialogWords = createContext<{ titleId?: string; textId?: string }>({});
