import { Typography, type TypographyProps } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';

export const PageTitle = ({ children, style }: Pick<TypographyProps, 'children' | 'style'>) => {
  const { theme } = useTheme();
  return (
    <Typography type="h1" heading={2} style={[{ marginBottom: theme.spacingS }, style]}>
      {children}
    </Typography>
  );
};
