import { Typography, type TypographyProps } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';

interface Props extends Pick<TypographyProps, 'children' | 'style'> {
  spacingBelow?: 's' | 'l';
}

export const SectionDescription = ({ children, style, spacingBelow = 'l' }: Props) => {
  const { theme } = useTheme();
  return (
    <Typography style={[{ marginBottom: spacingBelow === 's' ? theme.spacingS : theme.spacingL }, style]}>
      {children}
    </Typography>
  );
};
