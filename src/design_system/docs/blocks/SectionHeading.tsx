import { Typography } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';

export const SectionHeading = ({ children }: { children: string }) => {
  const { theme } = useTheme();
  return (
    <Typography type="h2" heading={2} style={{ marginBottom: theme.spacingXS }}>
      {children}
    </Typography>
  );
};
