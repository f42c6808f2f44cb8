import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import { Typography } from '../typography/Typography';
import { DOT_RADIUS } from './DataPoint';

interface Props {
  maximum: string;
  average: string;
  /** Where on the drawing area nothing else stands; "start" when missing. */
  place?: 'start' | 'middle' | 'end';
  /** Puts the second text below its line, for where the drawing runs above it. */
  isAverageBelow?: boolean;
}

/** One text stands on the drawing area, the other on its middle line. */
export const LabelsAxisY = ({ maximum, average, place = 'start', isAverageBelow = false }: Props) => {
  const { theme } = useTheme();
  const gap = theme.spacingXS / 2;
  const look = {
    position: 'absolute',
    // Leaves room for the dot on the first reading.
    ...(place === 'middle' ? { start: '45%' as const } : { [place]: DOT_RADIUS + theme.spacingXXS }),
    color: theme.colorTextMuted,
  } as const;
  return (
    <>
      <Typography type="tiny" style={[look, { bottom: CHART_HEIGHT + gap }]}>
        {maximum}
      </Typography>
      <Typography type="tiny" style={[look, { [isAverageBelow ? 'top' : 'bottom']: CHART_HEIGHT / 2 + gap }]}>
        {average}
      </Typography>
    </>
  );
};
