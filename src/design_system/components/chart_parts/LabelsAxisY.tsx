import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import { Typography } from '../typography/Typography';
import { DOT_RADIUS } from './DataPoint';

interface Props {
  maximum: string;
  average: string;
  /** Where nothing else stands on the drawing area; at its start when missing. */
  place?: 'start' | 'middle' | 'end';
}

/** One text stands on the drawing area, the other on its middle line. */
export const LabelsAxisY = ({ maximum, average, place = 'start' }: Props) => {
  const { theme } = useTheme();
  const standsOn = (height: number) =>
    ({
      position: 'absolute',
      // Clear of the dot on the first reading.
      ...(place === 'middle' ? { start: '45%' as const } : { [place]: DOT_RADIUS + theme.spacingXXS }),
      bottom: height + theme.spacingXS / 2,
      color: theme.colorTextMuted,
    }) as const;
  return (
    <>
      <Typography type="tiny" style={standsOn(CHART_HEIGHT)}>
        {maximum}
      </Typography>
      <Typography type="tiny" style={standsOn(CHART_HEIGHT / 2)}>
        {average}
      </Typography>
    </>
  );
};
