import type { ReactNode } from 'react';

/** Phones lay out every view by the app's direction. */
export const LayoutDirection = ({ children }: { children?: ReactNode }) => children;
