import { Typography, useTheme } from '@/design_system';

/** Explains the field above it. */
export const Hint = ({ children }: { children: string }) => {
  const { theme } = useTheme();
  return (
    <Typography type="bodySmall" style={{ paddingHorizontal: theme.spacingXS }}>
      {children}
    </Typography>
  );
};
