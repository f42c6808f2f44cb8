import { Typography, type TypographyProps } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';

export const SectionHeading = ({ children, style }: Pick<TypographyProps, 'children' | 'style'>) => {
  const { theme } = useTheme();
  return (
    <Typography type="h2" heading={2} style={[{ marginBottom: theme.spacingXS }, style]}>
      {children}
    </Typography>
  );
};
