import { useTranslation } from '@/app/localisation/useTranslation';
import { Slider } from '@/design_system';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

const FILTER_POWER_MAX_VALUE = 350;

/** All in kW. */
interface Props {
  maxPower: number | null | undefined;
  value: number;
  onChange: (value: number) => void;
}

export const PowerFilterController = ({ maxPower, value, onChange }: Props) => {
  const { t } = useTranslation();
  const maximum = Number(maxPower) || FILTER_POWER_MAX_VALUE;
  const slide = (power: number) => {
    if (power === value) return;
    if (power > 0 && power < maximum) triggerFeedback('impactLight');
    onChange(power);
  };
  return (
    <Slider
      aria-label={t('filters:min-power')}
      minimumValue={0}
      maximumValue={maximum}
      value={value}
      onValueChange={(slid) => slide(Number(slid))}
    />
  );
};
