import { use } from 'react';

import { Typography, type TypographyProps } from '../typography/Typography';
import { DialogWords } from './DialogWords';

/** The heading of a dialog, by which a screen reader names it. */
export const DialogTitle = (text: TypographyProps) => (
  <Typography type="h2" textAlign="center" heading={2} {...text} id={use(DialogWords).titleId} />
);
