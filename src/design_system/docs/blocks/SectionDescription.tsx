import type { ReactNode } from 'react';

import { Typography } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';

interface Props {
  children: ReactNode;
  spacingBelow?: 's' | 'l';
}

export const SectionDescription = ({ children, spacingBelow = 'l' }: Props) => {
  const { theme } = useTheme();
  return (
    <Typography style={{ marginBottom: spacingBelow === 's' ? theme.spacingS : theme.spacingL }}>{children}</Typography>
  );
};
