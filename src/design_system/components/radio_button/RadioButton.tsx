import { ChoiceRow, type ChoiceProps } from '../choice_row/ChoiceRow';
import { RadioMark } from './RadioMark';

interface Props extends ChoiceProps {
  onPress?: () => void;
  /** Draws the chosen circle in the colour of success. */
  isGreenColor?: boolean;
}

export const RadioButton = ({ isGreenColor, ...row }: Props) => (
  <ChoiceRow {...row} role="radio">
    <RadioMark checked={row.checked} disabled={row.disabled} isGreenColor={isGreenColor} />
  </ChoiceRow>
);
