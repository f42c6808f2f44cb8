import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import { Typography } from '../typography/Typography';
import { DOT_RADIUS } from './DataPoint';

interface Props {
  maximum: string;
  average: string;
  /** On the other side of the drawing area, where something else stands on this one. */
  isAtEnd?: boolean;
}

/** One text stands on the drawing area, the other on its middle line. */
export const LabelsAxisY = ({ maximum, average, isAtEnd }: Props) => {
  const { theme } = useTheme();
  const standsOn = (height: number) =>
    ({
      position: 'absolute',
      // Clear of the dot on the first reading.
      [isAtEnd ? 'end' : 'start']: DOT_RADIUS + theme.spacingXXS,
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
