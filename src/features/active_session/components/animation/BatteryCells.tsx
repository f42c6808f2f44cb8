import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';

import { BLINK_TIMEOUT } from '@/design_system/components/battery/BatterySlot';
import { useTicks } from '@/design_system/components/battery/useTicks';
import { Path } from '@/design_system/svg/svg';

interface Props {
  isCharging: boolean;
  /** Without a percentage the cells fill over and over. */
  chargePercentage?: number;
}

const CELLS_COUNT = 5;
const FILLED_CELL_COLOR = '#72E483';
const EMPTY_CELL_COLOR = '#586B7C';

const blade = (x: number, y: number) => `M${x} ${y}l6.5 -23l7.5 -0.8l-6.5 23Z`;

/** The cells as paths in the car's coordinates: two blades each, rising to the right. */
const CELLS = Array.from({ length: CELLS_COUNT }, (_, index) => {
  const [x, y] = [105 + index * 21, 94 - index * 2.1];
  return blade(x, y) + blade(x + 9, y - 0.9);
});

/** Memoised, so that a step of the animation renders only the cells that it changes. */
const BatteryCell = memo(Path);

const Cells = ({ isCharging, chargePercentage, isInView }: Props & { isInView: boolean }) => {
  const isReported = chargePercentage !== undefined;
  const [step, setStep] = useState(0);
  useEffect(() => {
    if (!isCharging || isReported || !isInView) return undefined;
    const timer = setInterval(() => setStep((last) => (last + 1) % (CELLS_COUNT + 1)), BLINK_TIMEOUT);
    return () => clearInterval(timer);
  }, [isCharging, isReported, isInView]);

  const count = isReported ? Math.floor((chargePercentage * CELLS_COUNT) / 100) : step;
  const isNextLit = useTicks(isReported && isInView && count < CELLS_COUNT, BLINK_TIMEOUT) % 2 === 1;
  const lit = isNextLit ? count + 1 : count;
  return CELLS.map((d, index) => (
    <BatteryCell key={d} d={d} fill={index < lit ? FILLED_CELL_COLOR : EMPTY_CELL_COLOR} />
  ));
};

/** The battery's cells. They stop while the screen is out of view, and then start anew. */
export const BatteryCells = (props: Props) => {
  const isInView = useIsFocused();
  return <Cells key={String(isInView)} {...props} isInView={isInView} />;
};
