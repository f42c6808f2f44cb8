import { Typography, type TypographyProps } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';

export const PageTitle = ({ children, style }: Pick<TypographyProps, 'children' | 'style'>) => {
  const { theme } = useTheme();
  return (
    <Typography type="h1" accessibilityRole="header" style={[{ marginBottom: theme.spacingS }, style]}>
      {children}
    </Typography>
  );
};
