import { Typography } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';

export const PageTitle = ({ children }: { children: string }) => {
  const { theme } = useTheme();
  return (
    <Typography type="h1" heading={2} style={{ marginBottom: theme.spacingS }}>
      {children}
    </Typography>
  );
};
