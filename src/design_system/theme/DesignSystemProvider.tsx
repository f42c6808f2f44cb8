import { useMemo, type ReactNode } from 'react';

import { DesignSystemContext, type DesignSystem } from './DesignSystemContext';
import { LayoutDirection } from './LayoutDirection';

interface Props extends DesignSystem {
  children?: ReactNode;
}

export const DesignSystemProvider = ({ theme, GradientComponent, children }: Props) => {
  const value = useMemo(() => ({ theme, GradientComponent }), [theme, GradientComponent]);
  return (
    <DesignSystemContext value={value}>
      <LayoutDirection>{children}</LayoutDirection>
    </DesignSystemContext>
  );
};
